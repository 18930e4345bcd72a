using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>One opened device of the SDL library that the window already uses.</summary>
sealed unsafe class SdlAudio : IDisposable
{
    const uint AudioSubsystem = 0x10;
    const ushort Float32 = 0x8120;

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
    static readonly delegate* unmanaged[Cdecl]<nint> getError = (delegate* unmanaged[Cdecl]<nint>)Find("SDL_GetError");

    readonly SoundSource fill;
    readonly GCHandle self;
    readonly uint device;
    long framesAskedFor;

    /// <summary>Fills interleaved stereo samples on the device's thread.</summary>
    public delegate void SoundSource(Span<float> stereo);

    /// <exception cref="InvalidOperationException">There is no device.</exception>
    public SdlAudio(SoundSource fill, int bufferFrames)
    {
        this.fill = fill;
        BufferFrames = bufferFrames;
        if (initSubSystem(AudioSubsystem) != 0) throw new InvalidOperationException(LastError);
        self = GCHandle.Alloc(this);
        var wanted = new Format
        {
            Rate = Mixer.Rate, SampleFormat = Float32, Channels = 2, Frames = (ushort)bufferFrames,
            Callback = &Fill, User = (void*)GCHandle.ToIntPtr(self),
        };
        Format given;
        device = openDevice(null, 0, &wanted, &given, 0);
        if (device == 0)
        {
            string error = LastError;
            Dispose();
            throw new InvalidOperationException(error);
        }
        pauseDevice(device, 0);
    }

    public int BufferFrames { get; }

    public long FramesAskedFor => Volatile.Read(ref framesAskedFor);

    /// <summary>The device has gone, for example because it was unplugged.</summary>
    public bool IsLost => getStatus(device) == 0;

    static string LastError => Marshal.PtrToStringUTF8(getError()) ?? "";

    static nint Find(string function) => SdlLibrary.Find(function);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* user, byte* data, int bytes)
    {
        var samples = new Span<float>(data, bytes / sizeof(float));
        try
        {
            var audio = (SdlAudio)GCHandle.FromIntPtr((nint)user).Target!;
            audio.fill(samples);
            Volatile.Write(ref audio.framesAskedFor, audio.framesAskedFor + samples.Length / 2);
        }
        catch (Exception problem) // must not leave a native callback
        {
            samples.Clear();
            Log.Error(problem, "Sound stopped for a moment");
        }
    }

    public void Dispose()
    {
        if (device != 0) closeDevice(device);
        quitSubSystem(AudioSubsystem);
        self.Free();
    }
}
