/*
 * Packs a film into a zip: the sound is cut from the finished .mp4, which must therefore exist,
 * and the pictures come from playing the script anew at the recorder's frame time, so that their
 * seconds fit that sound. Whenever the director offers a Picture, it is drawn, stored and cleared.
 */
using System.IO.Compression;

namespace Pao.Tools.Film;

/// <summary>
/// The film for machines that can't play any: its sound, and a picture of each moment that the script chose, named by its second.
/// </summary>
sealed class PictureBook(World world, PictureHost host)
{
    public const int Width = 1280, Height = 720;

    const int Quality = 70;

    public void Bind(Director director, string film)
    {
        string file = Path.ChangeExtension(film, ".zip"), sound = Path.ChangeExtension(film, ".ogg");
        // ZipArchiveMode.Create refuses a file that is already there.
        File.Delete(file);
        using ZipArchive book = ZipFile.Open(file, ZipArchiveMode.Create);
        Recorder.Run("ffmpeg", $"-y -v error -i \"{film}\" -vn -ar {Mixer.Rate} -c:a libvorbis -q:a 3 \"{sound}\"");
        book.CreateEntryFromFile(sound, "sound.ogg", CompressionLevel.NoCompression);
        File.Delete(sound);
        while (!director.IsDone)
        {
            world.Frame(Recorder.FrameTime);
            if (director.Picture is { } shot)
            {
                using Stream page = book.CreateEntry($"{Time.Now:f2}.jpg", CompressionLevel.NoCompression).Open();
                page.Write(Images.ToJpeg(Take(shot, director.camera), Quality));
                director.Picture = null;
            }
            world.EndFrame();
        }
    }

    Picture Take(Shot shot, Camera camera)
    {
        // The camera is borrowed for one drawing and put back, so the running play goes on
        // undisturbed.
        Shot before = Shot.Of(camera);
        shot.Show(camera);
        host.Draw();
        before.Show(camera);
        return host.Take();
    }
}
