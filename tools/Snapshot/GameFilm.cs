/*
 * Lets a PlayingChild play the game to its end with a callback as its clock: each call advances
 * the player one frame and, when the next moment is due, adds a picture to the sheet.
 */
using Pao.Shell.Games;

namespace Pao.Tools;

/// <summary>Films a whole game while the playing child plays it, twelve pictures on a sheet.</summary>
static class GameFilm
{
    const float Ending = 6;

    public static void Shoot(Player player, string folder, float interval)
    {
        Directory.CreateDirectory(folder);
        using var sheet = new Sheet(3, 4, number => $"{folder}/{number:00}.jpg");
        float time = 0, next = 0;
        var child = new PlayingChild(Frame);
        child.PlayToTheEnd();
        child.Wait(Ending);
        Console.WriteLine(child.Report);

        void Frame()
        {
            player.Frame();
            time += Player.FrameTime;
            if (time < next) return;
            // Labelled with the moment due: the first says 0 s though one frame has passed.
            sheet.Add(player.Take(), FormattableString.Invariant($"{next:0.0#} s"));
            next += interval;
        }
    }
}
