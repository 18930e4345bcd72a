using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using LibVLCSharp.Shared;

namespace Pao.Engine;

/// <summary>Takes a player's pictures on its threads and hands the newest to the main thread.</summary>
sealed unsafe class VideoFrames
{
    // For streams that tell their size too late.
    static readonly (uint Width, uint Height) usualSize = (1280, 720);

    readonly Lock gate = new();
    byte[] back = [], front = [];
    Point size;
    bool isFresh;

    public VideoFrames(MediaPlayer player)
    {
        player.SetVideoFormatCallbacks((ref IntPtr _, IntPtr chroma, ref uint width, ref uint height, ref uint pitch, ref uint lines) =>
            Accept(chroma, ref width, ref height, ref pitch, ref lines), null);
        player.SetVideoCallbacks(GiveRoom, null, Show);
    }

    /// <summary>What plays: the player itself must not be asked on its own threads.</summary>
    public LibVLCSharp.Shared.Media? Source { get; set; }

    /// <summary>Writes the newest picture into <paramref name="rgba"/>, if there is one since the last call.</summary>
    public bool Take(ref byte[] rgba, out Point size)
    {
        lock (gate)
        {
            size = this.size;
            if (!isFresh) return false;
            isFresh = false;
            if (rgba.Length != front.Length) rgba = new byte[front.Length];
            ToRgba(front, rgba);
            return true;
        }
    }

    /// <summary>Forgets a picture that nobody took.</summary>
    public void Drop()
    {
        lock (gate) isFresh = false;
    }

    /// <summary>The player keeps this object alive, but not its large buffers.</summary>
    public void Release()
    {
        lock (gate) back = front = [];
    }

    uint Accept(IntPtr chroma, ref uint width, ref uint height, ref uint pitch, ref uint lines)
    {
        // Surfaces on the graphics card: refuse, and plain memory is offered next.
        if (Marshal.PtrToStringAnsi(chroma, 4) is "VAOP" or "VAO0" or "VDV0" or "VDV2" or "VDV4") return 0;
        "RV32"u8.CopyTo(new Span<byte>((void*)chroma, 4));
        // The offered size is padded; VLC scales to what is asked for.
        (width, height) = SizeOf(Source);
        (pitch, lines) = (width * 4, height);
        int length = (int)(pitch * lines);
        lock (gate)
        {
            size = new Point((int)width, (int)height);
            back = GC.AllocateArray<byte>(length, pinned: true);
            front = GC.AllocateArray<byte>(length, pinned: true);
            isFresh = false;
        }
        return 1;
    }

    static (uint Width, uint Height) SizeOf(LibVLCSharp.Shared.Media? media)
    {
        foreach (var track in media?.Tracks ?? [])
            if (track is { TrackType: TrackType.Video, Data.Video: { Width: > 0 } video })
                return (video.Width, video.Height);
        return usualSize;
    }

    IntPtr GiveRoom(IntPtr _, IntPtr planes)
    {
        lock (gate) *(IntPtr*)planes = Marshal.UnsafeAddrOfPinnedArrayElement(back, 0);
        return 0;
    }

    void Show(IntPtr _, IntPtr picture)
    {
        lock (gate)
        {
            (back, front) = (front, back);
            isFresh = true;
        }
    }

    static void ToRgba(byte[] bgrx, byte[] rgba)
    {
        var order = Vector128.Create((byte)2, 1, 0, 3, 6, 5, 4, 7, 10, 9, 8, 11, 14, 13, 12, 15);
        var opaque = Vector128.Create(0xFF000000u).AsByte();
        int i = 0;
        for (; i + 16 <= bgrx.Length; i += 16) (Vector128.Shuffle(Vector128.Create(bgrx, i), order) | opaque).CopyTo(rgba, i);
        for (; i < bgrx.Length; i += 4)
        {
            rgba[i] = bgrx[i + 2];
            rgba[i + 1] = bgrx[i + 1];
            rgba[i + 2] = bgrx[i];
            rgba[i + 3] = 255;
        }
    }
}
