namespace Pao.Games.AdventCalendar;

static class Fitting
{
    /// <summary>The scale at which a picture just fits into a square.</summary>
    public static float ScaleToFit(this Sprite picture, float side) => side / Math.Max(picture.Size.X, picture.Size.Y);
}
