/*
 * Opens a sound device through SDL's C functions and passes its buffers to a managed delegate. The
 * constructor starts the subsystem, stores a handle to the object in the device's user pointer and
 * unpauses the device. From then on SDL calls Use on its own thread, which finds the object
 * through that handle, runs the delegate and counts the frames. Dispose undoes this in reverse,
 * and the handle must outlive the device. Opening, listing and closing share one static lock, and
 * each successful Begin is matched by one quitSubSystem.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Pao.Engine;

/// <summary>One opened loudspeaker or microphone of the SDL library that the window already uses.</summary>
sealed unsafe class SdlAudio : IDisposable
{
    const uint AudioSubsystem = 0x10;
    /// <summary>
    /// Use casts the device's bytes to float, so this format and that cast must change together.
    /// </summary>
    const ushort Float32 = 0x8120;

    /// <summary>
    /// SDL reads and writes this memory directly, so the order and size of the fields must stay
    /// those of its SDL_AudioSpec.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    struct Format
    {
        public int Rate;
        public ushort SampleFormat;
        public byte Channels, Silence;
        public ushort Frames, Padding;
        public uint Size;
        public delegate* unmanaged[Cdecl]<void*, byte*, int, void> Callback;
        public void* User;
    }

    /// <summary>
    /// The lookups run when the type is initialised. If one throws, the caller sees a
    /// TypeInitializationException, which Speaker handles like a missing device.
    /// </summary>
    static readonly delegate* unmanaged[Cdecl]<uint, int> initSubSystem = (delegate* unmanaged[Cdecl]<uint, int>)Find("SDL_InitSubSystem");
    static readonly delegate* unmanaged[Cdecl]<uint, void> quitSubSystem =
        (delegate* unmanaged[Cdecl]<uint, void>)Find("SDL_QuitSubSystem");
    static readonly delegate* unmanaged[Cdecl]<byte*, int, Format*, Format*, int, uint> openDevice =
        (delegate* unmanaged[Cdecl]<byte*, int, Format*, Format*, int, uint>)Find("SDL_OpenAudioDevice");
    static readonly delegate* unmanaged[Cdecl]<uint, int, void> pauseDevice =
        (delegate* unmanaged[Cdecl]<uint, int, void>)Find("SDL_PauseAudioDevice");
    static readonly delegate* unmanaged[Cdecl]<uint, int> getStatus =
        (delegate* unmanaged[Cdecl]<uint, int>)Find("SDL_GetAudioDeviceStatus");
    static readonly delegate* unmanaged[Cdecl]<uint, void> closeDevice =
        (delegate* unmanaged[Cdecl]<uint, void>)Find("SDL_CloseAudioDevice");
    static readonly delegate* unmanaged[Cdecl]<int, int> countDevices =
        (delegate* unmanaged[Cdecl]<int, int>)Find("SDL_GetNumAudioDevices");
    static readonly delegate* unmanaged[Cdecl]<int, int, nint> getName =
        (delegate* unmanaged[Cdecl]<int, int, nint>)Find("SDL_GetAudioDeviceName");
    static readonly delegate* unmanaged[Cdecl]<nint> getError = (delegate* unmanaged[Cdecl]<nint>)Find("SDL_GetError");

    /// <summary>The library can't open and close on two threads at once, and loudspeaker and microphone are often lost together.</summary>
    static readonly Lock library = new();

    readonly SoundUser use;
    readonly int channels;
    readonly GCHandle self;
    readonly uint device;
    /// <summary>
    /// Only the device's thread writes this, so a volatile read and write are enough and no lock is
    /// needed.
    /// </summary>
    long framesAskedFor;

    /// <summary>Fills interleaved samples for a loudspeaker, or takes those of a microphone, on the device's thread.</summary>
    public delegate void SoundUser(Span<float> samples);

    SdlAudio(SoundUser use, int bufferFrames, int rate, int channels, bool records, string? name)
    {
        (this.use, BufferFrames, this.channels) = (use, bufferFrames, channels);
        lock (library)
        {
            // Comes before the handle is allocated: if it throws, there is nothing to give back.
            Begin();
            self = GCHandle.Alloc(this);
            var wanted = new Format
            {
                Rate = rate, SampleFormat = Float32, Channels = (byte)channels, Frames = (ushort)bufferFrames,
                Callback = &Use, User = (void*)GCHandle.ToIntPtr(self),
            };
            Format given;
            // A null name stays a null pointer, which means the usual device to SDL. Any other
            // name needs the closing zero of a C string.
            fixed (byte* deviceName = name is null ? null : Encoding.UTF8.GetBytes(name + '\0'))
                device = openDevice(deviceName, records ? 1 : 0, &wanted, &given, 0);
            if (device == 0)
            {
                // Read before Dispose, whose SDL calls could replace the message. Dispose takes
                // the same lock again, which a Lock allows on the thread that holds it.
                string error = LastError;
                Dispose();
                throw new InvalidOperationException(error);
            }
            // SDL opens devices paused, and 0 sets this one going. The callback can run from here
            // on, so all that Use needs must be set by now.
            pauseDevice(device, 0);
        }
    }

    /// <summary>Plays stereo.</summary>
    /// <exception cref="InvalidOperationException">There is no device.</exception>
    public static SdlAudio Play(SoundUser fill, int bufferFrames) => new(fill, bufferFrames, Mixer.Rate, 2, records: false, null);

    /// <summary>Records one channel.</summary>
    /// <param name="name">The usual microphone unless given.</param>
    /// <exception cref="InvalidOperationException">There is no device.</exception>
    public static SdlAudio Record(SoundUser hear, int bufferFrames, int rate, string? name) =>
        new(hear, bufferFrames, rate, 1, records: true, name);

    /// <exception cref="InvalidOperationException">There is no sound at all.</exception>
    public static string[] ListMicrophones()
    {
        lock (library)
        {
            Begin();
            // The count can be -1 when SDL can't tell, hence the Max. The names are copied into
            // managed strings here, before the subsystem that owns them is quit.
            string[] names = [.. Enumerable.Range(0, Math.Max(0, countDevices(1))).Select(NameOf)];
            quitSubSystem(AudioSubsystem);
            return names;
        }

        static string NameOf(int index) => Marshal.PtrToStringUTF8(getName(index, 1)) ?? "";
    }

    public int BufferFrames { get; }

    public long FramesAskedFor => Volatile.Read(ref framesAskedFor);

    /// <summary>The device has gone, for example because it was unplugged.</summary>
    public bool IsLost => getStatus(device) == 0;

    static string LastError => Marshal.PtrToStringUTF8(getError()) ?? "";

    static nint Find(string function) => SdlLibrary.Find(function);

    static void Begin()
    {
        if (initSubSystem(AudioSubsystem) != 0) throw new InvalidOperationException(LastError);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Use(void* user, byte* data, int bytes)
    {
        var samples = new Span<float>(data, bytes / sizeof(float));
        try
        {
            var audio = (SdlAudio)GCHandle.FromIntPtr((nint)user).Target!;
            audio.use(samples);
            // Counts frames, not floats: 8192 bytes of stereo are 2048 floats and 1024 frames. A
            // call whose delegate throws isn't counted.
            Volatile.Write(ref audio.framesAskedFor, audio.framesAskedFor + samples.Length / audio.channels);
        }
        catch (Exception problem) // must not leave a native callback
        {
            samples.Clear();
            Log.Error(problem, "Sound stopped for a moment");
        }
    }

    public void Dispose()
    {
        lock (library)
        {
            // The device is 0 when opening failed, and then only the subsystem and the handle are
            // given back.
            if (device != 0) closeDevice(device);
            quitSubSystem(AudioSubsystem);
        }
        // Comes after closing, because a callback that still ran would look up its object through
        // this handle.
        self.Free();
    }
}
