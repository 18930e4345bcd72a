/*
 * Films a scene in two passes of ffmpeg. In the first, Play advances the world at a fixed step,
 * pipes raw pictures into the encoder and writes the mixer's samples to a temporary file; the
 * second joins both and evens out the loudness. TakeStills comes afterwards, since it needs the
 * finished film and the moments that the director noted while it was played.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Pao.Tools.Film;

/// <summary>Plays a scene picture by picture and gives all that is seen and heard to ffmpeg.</summary>
sealed class Recorder(World world, PictureHost host)
{
    public const float FrameTime = 1 / 60f;

    /// <summary>
    /// The world runs at 60 frames a second and every second one is drawn, which has to match the
    /// "-r 30" given to ffmpeg. Mixer.Rate should divide by 60 without rest, or sound and picture
    /// drift apart.
    /// </summary>
    const int FramesPerPicture = 2, SamplesPerFrame = Mixer.Rate / 60;

    public void Film(Director director, string film)
    {
        string sound = Path.GetTempFileName(), silent = Path.ChangeExtension(sound, ".mp4");
        try
        {
            Run("ffmpeg",
                $"-y -v error -f rawvideo -pix_fmt rgba -s {Screen.Width}x{Screen.Height} -r 30 -i - -vf scale=960:540:flags=lanczos"
                + $" -c:v libx264 -preset veryslow -tune animation -crf 27 -pix_fmt yuv420p \"{silent}\"",
                pictures => Play(director, pictures, sound));
            Run("ffmpeg", $"-y -v error -i \"{silent}\" -f f32le -ar {Mixer.Rate} -ac 1 -i \"{sound}\""
                + $" -af loudnorm=I=-21:TP=-1.5:dual_mono=true -ar 44100 -c:v copy -c:a aac -b:a 56k -movflags +faststart \"{film}\"");
            Console.WriteLine($"{film}: {world.Clock.Now:f1} s, {new FileInfo(film).Length / 1024} KB");
        }
        finally
        {
            File.Delete(sound);
            File.Delete(silent);
        }
    }

    /// <summary>For the television's preview, and for days without a network.</summary>
    public static void TakeStills(Director director, string film, string folder)
    {
        string preview = Path.ChangeExtension(film, ".png");
        // Needs at least one still in the script, as an empty list has no last moment.
        Run("ffmpeg", $"-y -v error -ss {director.Stills[^1]:f2} -i \"{film}\" -frames:v 1 -vf scale=512:-1 \"{preview}\"");
        foreach ((int i, double time) in director.Stills.Index())
            Run("ffmpeg", $"-y -v error -ss {time:f2} -i \"{film}\" -frames:v 1 -q:v 4 \"{Path.Combine(folder, $"slide-{i + 1}.jpg")}\"");
    }

    void Play(Director director, Stream pictures, string soundFile)
    {
        using FileStream sound = File.Create(soundFile);
        var samples = new float[SamplesPerFrame];
        for (int frame = 0; !director.IsDone; frame++)
        {
            world.Frame(FrameTime);
            // Sound is taken in every frame, also in those that aren't drawn, so that none of it
            // is missing.
            Sound.Mixer.GetOutput(samples);
            sound.Write(MemoryMarshal.AsBytes<float>(samples));
            if (frame % FramesPerPicture == 0)
            {
                host.Draw();
                pictures.Write(host.Take().Pixels);
            }
            world.EndFrame();
        }
    }

    public static void Run(string program, string arguments, Action<Stream>? feed = null)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardInput = true })!;
        feed?.Invoke(process.StandardInput.BaseStream);
        // Closing the input tells ffmpeg that no more pictures come; without it ffmpeg would go on
        // reading and the wait below would not end.
        process.StandardInput.Close();
        process.WaitForExit();
        if (process.ExitCode != 0) throw new InvalidOperationException($"{program} ended with {process.ExitCode}");
    }
}
