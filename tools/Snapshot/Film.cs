namespace Pao.Tools;

/// <summary>What a touch leads to, in six pictures: one from before it, then ever further apart.</summary>
sealed class Film
{
    public const int Length = 6;

    /// <summary>How much of the screen is seen around the touch, in its points.</summary>
    const int Side = 720;

    static readonly float[] shares = [0.06f, 0.17f, 0.33f, 0.58f, 1];

    readonly Player player;
    readonly Vector2? place;
    readonly Picture before;

    /// <param name="place">Of the touch; without one, all of the screen is filmed.</param>
    public Film(Player player, Vector2? place = null)
    {
        (this.player, this.place) = (player, place);
        before = Shoot();
    }

    /// <summary>Goes on from after the touch.</summary>
    public void Follow(float seconds, Sheet sheet, string name)
    {
        sheet.Add(before, name);
        float time = 0;
        foreach (float share in shares)
        {
            player.Wait(seconds * share - time);
            time = seconds * share;
            sheet.Add(Shoot(), FormattableString.Invariant($"{time:0.0#} s"));
        }
    }

    Picture Shoot()
    {
        Picture all = player.Take();
        if (place is not { } middle) return all;
        float scale = all.Width / (float)Screen.Width;
        int side = (int)(Side * scale);
        return all.Cut(new Rectangle(
            Math.Clamp((int)(middle.X * scale) - side / 2, 0, all.Width - side),
            Math.Clamp((int)((Screen.Height - middle.Y) * scale) - side / 2, 0, all.Height - side), side, side));
    }
}
