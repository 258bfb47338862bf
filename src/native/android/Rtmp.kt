package video.api.rtmpdroid

import java.io.BufferedInputStream
import java.io.BufferedOutputStream
import java.io.ByteArrayOutputStream
import java.io.Closeable
import java.io.DataInputStream
import java.io.DataOutputStream
import java.io.FilterInputStream
import java.net.ConnectException
import java.net.InetSocketAddress
import java.net.Socket
import java.net.SocketException
import java.net.SocketTimeoutException
import java.nio.ByteBuffer
import java.util.concurrent.LinkedBlockingQueue
import javax.net.ssl.SSLSocket
import javax.net.ssl.SSLSocketFactory
import kotlin.concurrent.thread
import kotlin.math.min
import kotlin.random.Random

// The kinds of messages.
private const val CHUNK_SIZE = 1
private const val ACKNOWLEDGEMENT = 3
private const val CONTROL = 4
private const val WINDOW = 5
private const val AUDIO = 8
private const val VIDEO = 9
private const val DATA = 18
private const val COMMAND = 20

/** Messages are cut into chunks of this size, until a side announces another one. This side doesn't. */
private const val CHUNK = 128

/** For an answer, and for a line that hangs. */
private const val PATIENCE_MS = 30_000

/** So many pictures and sounds may wait for a slow line: those of about a second and a half. */
private const val QUEUE = 100

/** The last part, the stream's key, may have a query with slashes of its own. */
private val ADDRESS = Regex("((rtmps?)://([^/:]+)(?::(\\d+))?/(.+?))/([^/?]+(?:\\?.*)?)")

/**
 * Sends a stream to an RTMP server. The camera's library, StreamPack, is compiled against these members of a C library,
 * which phones with memory pages of 16 KB can't load. May go once the package brings one for them.
 */
class Rtmp(@Suppress("UNUSED_PARAMETER") enableWrite: Boolean = true) : Closeable {
  /** StreamPack sets it. Servers need no word of the camera's H.264, only of newer ones. */
  var supportedVideoCodecs = emptyList<String>()

  private val socket = Socket()
  private lateinit var input: DataInputStream
  private lateinit var output: DataOutputStream
  private var key = ""
  private var stream = 0
  private var calls = 0
  @Volatile private var sentAt = 0L

  private val messages = HashMap<Int, Message>()
  private var chunk = CHUNK
  private var window = Int.MAX_VALUE
  private var received = 0
  private var acknowledged = 0

  /** For `sender`. If `write` waited for the line, Android's main thread would too, when somebody leaves the camera. */
  private val queue = LinkedBlockingQueue<() -> Unit>()
  private var sender: Thread? = null
  private var isSkipping = false

  /** Behind the address stand options of the C library. */
  fun connect(url: String) {
    val address = ADDRESS.matchEntire(url.substringBefore(' ')) ?: throw IllegalArgumentException("Not an RTMP address")
    val (base, scheme, host, port, app, name) = address.destructured
    key = name
    try {
      open(host, port.toIntOrNull(), scheme == "rtmps")
      shakeHands()
      val flash = "FMLE/3.0 (compatible; FMSc/1.0)"
      send("connect", mapOf("app" to app, "type" to "nonprivate", "flashVer" to flash, "tcUrl" to base))
    } catch (error: Exception) {
      close()
      throw error
    }
  }

  /** Throws if the server refuses the stream. */
  fun connectStream() {
    awaitAnswer()
    send("releaseStream", null, key)
    send("FCPublish", null, key)
    send("createStream", null)
    val created = awaitAnswer()
    created.readValue()
    stream = (created.readValue() as Double).toInt()
    send("publish", null, key, "live")
    awaitAnswer()
    sender = thread(name = "rtmp") {
      runCatching { socket.use { while (!socket.isClosed) queue.take()() } }
    }
    thread(name = "rtmp") {
      runCatching { socket.use { while (true) receive() } }
      queue += {}
    }
  }

  /** Sends a whole tag of an FLV file. */
  fun write(buffer: ByteBuffer): Int {
    if (socket.isClosed) throw SocketException("The line has ended")
    val head = buffer.getInt()
    val type = head ushr 24
    val time = Integer.rotateRight(buffer.getInt(), 8)
    buffer.get(ByteArray(3))
    val body = ByteArray(head and 0xFFFFFF).also(buffer::get)
    // On a slow line pictures are left out before sounds, and then all up to the next one that needs no other.
    if (type == VIDEO) isSkipping = queue.size > QUEUE || isSkipping && body[0].toInt() shr 4 != 1
    if (type == VIDEO && isSkipping || queue.size > 2 * QUEUE) return 0
    queue += { send(type, if (type == DATA) encode("@setDataFrame") + body else body, time) }
    return body.size
  }

  override fun close() {
    queue += {
      val ended = stream
      stream = 0
      send("FCUnpublish", null, key)
      send("deleteStream", null, ended)
      socket.close()
    }
    sender?.join(1000)
    // What a slow line hasn't sent by then is left out: until its end the server would refuse the next stream.
    socket.close()
  }

  private fun open(host: String, port: Int?, isSecure: Boolean) {
    // A full one takes nothing until a third has left. With the 2 MB of some phones, a slow line would seem to hang.
    socket.sendBufferSize = 256 * 1024
    socket.connect(InetSocketAddress(host, port ?: if (isSecure) 443 else 1935), PATIENCE_MS)
    socket.soTimeout = PATIENCE_MS
    socket.tcpNoDelay = true
    val line = if (isSecure) encrypt(host) else socket
    val counted = object : FilterInputStream(line.getInputStream()) {
      override fun read(bytes: ByteArray, start: Int, length: Int) =
        super.read(bytes, start, length).also { received += it }
    }
    input = DataInputStream(BufferedInputStream(counted))
    output = DataOutputStream(BufferedOutputStream(line.getOutputStream()))
  }

  private fun encrypt(host: String): Socket {
    val factory = SSLSocketFactory.getDefault() as SSLSocketFactory
    val line = factory.createSocket(socket, host, socket.port, true) as SSLSocket
    // Otherwise the certificate of any other host would do.
    line.sslParameters = line.sslParameters.apply { endpointIdentificationAlgorithm = "HTTPS" }
    return line
  }

  /** Each side sends a version and 1536 bytes, and returns those of the other. */
  private fun shakeHands() {
    output.writeByte(3)
    output.write(Random.nextBytes(ByteArray(1536), 8))
    output.flush()
    input.readByte()
    val theirs = ByteArray(1536).also(input::readFully)
    output.write(theirs)
    output.flush()
    input.readFully(theirs)
  }

  private fun send(command: String, vararg values: Any?) = send(COMMAND, encode(command, ++calls, *values))

  private fun send(type: Int, body: ByteArray, time: Int = 0) {
    val channel = when (type) {
      AUDIO -> 4
      VIDEO -> 6
      DATA, COMMAND -> 3
      else -> 2
    }
    // A time too long for three bytes follows the head, that of each chunk.
    val isLate = time >= 0xFFFFFF
    output.writeInt((channel shl 24) or min(time, 0xFFFFFF))
    output.writeInt((body.size shl 8) or type)
    output.writeInt(if (type < AUDIO) 0 else Integer.reverseBytes(stream))
    if (isLate) output.writeInt(time)
    for (start in body.indices step CHUNK) {
      if (start > 0) {
        output.writeByte(0xC0 or channel)
        if (isLate) output.writeInt(time)
      }
      output.write(body, start, min(CHUNK, body.size - start))
      sentAt = System.nanoTime()
    }
    output.flush()
  }

  /** The answer to the last command. */
  private fun awaitAnswer(): DataInputStream {
    while (true) {
      val answer = receive()
      val name = answer.readValue()
      val isOurs = answer.readValue() == calls.toDouble()
      if (name == "_result" && isOurs) return answer
      if (name == "onStatus" || name == "_error" && isOurs) {
        answer.readValue()
        val status = answer.readValue() as? Map<*, *>
        if (status?.get("code") == "NetStream.Publish.Start") return answer
        if (name == "_error" || status?.get("level") == "error") throw ConnectException("$status")
      }
    }
  }

  /** The server's next command. Throws if nothing was sent for long: then the line hangs, or the camera has gone. */
  private fun receive(): DataInputStream {
    while (true) {
      if (System.nanoTime() - sentAt > PATIENCE_MS * 1_000_000L) throw SocketTimeoutException("The line hangs")
      val head = try { input.readUnsignedByte() } catch (silence: SocketTimeoutException) { continue }
      val message = receiveChunk(head)
      if (message.size() < message.length) continue
      val body = DataInputStream(message.toByteArray().inputStream())
      message.reset()
      when (message.type) {
        CHUNK_SIZE -> chunk = body.readInt()
        WINDOW -> window = body.readInt()
        // 6 is a ping, 7 its answer.
        CONTROL -> if (body.readShort().toInt() == 6) answer(CONTROL, byteArrayOf(0, 7) + body.readBytes())
        COMMAND -> return body
      }
      if (received - acknowledged >= window) {
        acknowledged = received
        answer(ACKNOWLEDGEMENT, ByteBuffer.allocate(4).putInt(received).array())
      }
    }
  }

  private fun answer(type: Int, body: ByteArray) {
    queue += { send(type, body) }
  }

  private fun receiveChunk(head: Int): Message {
    val channel = when (val short = head and 63) {
      0 -> 64 + input.readUnsignedByte()
      1 -> 64 + input.readUnsignedShort()
      else -> short
    }
    // What a head leaves out is as in the channel's last one.
    val message = messages.getOrPut(channel, ::Message)
    val format = head shr 6
    if (format < 3) message.isLate = input.readMedium() == 0xFFFFFF
    if (format < 2) {
      message.length = input.readMedium()
      message.type = input.readUnsignedByte()
    }
    if (format < 1) input.readInt()
    if (message.isLate) input.readInt()
    message.write(ByteArray(min(chunk, message.length - message.size())).also(input::readFully))
    return message
  }
}

private class Message : ByteArrayOutputStream() {
  var type = 0
  var length = 0
  var isLate = false
}

private fun DataInputStream.readMedium() = (readUnsignedByte() shl 16) or readUnsignedShort()

private fun encode(vararg values: Any?): ByteArray {
  val bytes = ByteArrayOutputStream()
  values.forEach(DataOutputStream(bytes)::writeValue)
  return bytes.toByteArray()
}

private fun DataOutputStream.writeValue(value: Any?) {
  when (value) {
    is Number -> {
      writeByte(0)
      writeDouble(value.toDouble())
    }
    is String -> {
      writeByte(2)
      writeUTF(value)
    }
    is Map<*, *> -> {
      writeByte(3)
      value.forEach { (name, member) ->
        writeUTF(name as String)
        writeValue(member)
      }
      write(byteArrayOf(0, 0, 9))
    }
    else -> writeByte(5)
  }
}

private fun DataInputStream.readValue(): Any? = when (read()) {
  0 -> readDouble()
  1 -> readBoolean()
  2 -> readUTF()
  3 -> readMembers()
  8 -> readInt().let { readMembers() }
  else -> null
}

private fun DataInputStream.readMembers(): Map<String, Any?> = buildMap {
  while (true) {
    val name = readUTF()
    val value = readValue()
    if (name.isEmpty()) break
    put(name, value)
  }
}
