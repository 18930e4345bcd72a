/*
 * Plays a picture book as a film whose clock is its sound: Time is the position of the voice, and
 * the pictures only follow it. One background task opens the book. From then on TakePicture,
 * called by VideoPlayer in its Update, has the page that is due decoded by another task and paints
 * the last two sheets into one render texture.
 */
namespace Pao.Engine;

/// <summary>Tells a <see cref="PictureBook"/>: one picture melts into the next, and the view comes slowly nearer to each.</summary>
sealed class PictureProjector(byte[] film) : IProjector
{
    /// <summary>Seconds in which a picture comes. It is all there at its own second.</summary>
    const float Melting = 0.5f;

    /// <summary>How much of a picture the view loses in a second, and how much always stays in view.</summary>
    const float Approach = 0.012f, Nearest = 0.85f;

    /// <param name="Since">When it began to come.</param>
    /// <param name="Goal">Where the view goes, from 0 (left) to 1.</param>
    sealed record Sheet(Texture Texture, double Since, float Goal);

    readonly Voice voice = new(World.Current.Mixer) { Bus = World.Current.Mixer.Films };
    readonly Task<PictureBook> opening = Task.Run(() => PictureBook.Open(film));
    Task<Picture?>? coming;
    Sheet? before, shown;
    RenderTexture? view;
    int page = -1;
    double drawn;
    bool isRunning;

    public double Time
    {
        get => voice.Clip is { } sound ? (double)voice.Position / sound.Rate : 0;
        set => voice.Position = (int)(value * (voice.Clip?.Rate ?? 0));
    }

    public double Length => voice.Clip?.Length ?? 0;

    public float Volume { set => voice.Volume = value; }

    /// <summary>
    /// A paused voice isn't playing either, so only one that was told to run and fell silent counts
    /// as ended.
    /// </summary>
    public bool HasEnded => isRunning && !voice.IsPlaying;

    public string? Trouble { get; private set; }

    public void SetPause(bool isPaused)
    {
        isRunning = !isPaused;
        if (isPaused) voice.Pause();
        else if (!voice.IsPlaying) voice.Play();
    }

    public void Stop()
    {
        isRunning = false;
        voice.Stop();
    }

    public Texture? TakePicture()
    {
        if (!opening.IsCompleted || HasEnded) return null;
        if (opening.IsFaulted)
        {
            Trouble = opening.Exception.InnerException!.Message;
            return null;
        }
        voice.Clip = opening.Result.Sound;
        LookForNextPage(opening.Result.Pages);
        // Null means nothing new to show: the sound hasn't moved on since the last painting, and
        // no new sheet has come.
        if (shown is null || Time == drawn) return null;
        view ??= new RenderTexture(shown.Texture.Width, shown.Texture.Height);
        view.Paint(Draw);
        drawn = Time;
        return view;
    }

    void LookForNextPage(PictureBook.Page[] pages)
    {
        if (coming is null)
        {
            // With pages at 0, 4 and 9 seconds, page 1 is due from 3.5 on. Before the first is due
            // the search gives -1, raised to 0, so the film never waits for its first picture's
            // second.
            int due = Math.Max(0, Array.FindLastIndex(pages, page => page.Second - Melting <= Time));
            if (due == page) return;
            page = due;
            coming = Task.Run(() => Images.Decode(pages[due].File));
        }
        else if (coming.IsCompleted)
        {
            if (coming.Result is { } picture)
            {
                // The older sheet goes out of use here, so its texture is handed over for the new
                // picture.
                Texture sheet = Texture.Filled(before?.Texture, new Point(picture.Width, picture.Height), picture.Pixels);
                (before, shown) = (shown, new Sheet(sheet, pages[page].Second - Melting, Goal: page % 2));
                // Differs from every real time, so the new sheet is painted even while the film is
                // paused.
                drawn = -1;
            }
            else Trouble = $"its picture {page} is damaged";
            coming = null;
        }
    }

    void Draw(Painter painter)
    {
        float melted = before is null ? 1 : Math.Clamp((float)(Time - shown!.Since) / Melting, 0, 1);
        if (melted < 1) Lay(before!, 1);
        Lay(shown!, melted);

        void Lay(Sheet sheet, float opacity)
        {
            // Ten seconds after it began to come, a sheet shows 1 - 0.12 = 0.88 of its width and
            // height; from 12.5 seconds on it stays at 0.85. Goal 0 holds the left edge in view, 1
            // the right.
            float size = Math.Clamp(1 - Approach * (float)(Time - sheet.Since), Nearest, 1);
            painter.Quad(sheet.Texture, new RectF(0, 0, view!.Width, view.Height),
                new RectF((1 - size) * sheet.Goal, (1 - size) / 2, size, size), Matrix.Identity,
                Color.White with { A = (byte)(opacity * 255) });
        }
    }
}
