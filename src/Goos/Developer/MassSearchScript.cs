/*
 * Each Update joins the names of all playing sources except "Music" and logs them if the text
 * differs from the last one.
 */
namespace Pao.Goos;

/// <summary>Writes into the log who sounds, whenever that changes.</summary>
public sealed class MassSearchScript : Component
{
    string before = "";

    protected override void Update()
    {
        string now = string.Join(", ", World.Scenes.FindAll<AudioSource>()
            .Where(source => source.IsPlaying && source.GameObject.Name != "Music").Select(source => source.GameObject.Name));
        // Silence counts as a change, too, and logs an empty list.
        if (now == before) return;
        before = now;
        Log.Info($"Sounding: {now}");
    }
}
