namespace Pao.Tools.Film;

/// <summary>What a camera sees of the meadow.</summary>
readonly record struct Shot(Vector2 Middle, float Height)
{
    public static Shot Of(Camera camera) => new(new Vector2(camera.Position.X, camera.Position.Y), camera.OrthographicSize * 2);

    /// <summary>As near to this place as it can be: the meadow ends where its drawing does.</summary>
    public static Shot At(float x, float y, float height)
    {
        Vector2 free = Screen.Size / Screen.Height * (Screen.Height / Screen.UnitsPerWorldUnit - height) / 2;
        return new Shot(Vector2.Clamp(new Vector2(x, y), -free, free), height);
    }

    public static Shot Between(Shot a, Shot b, float way) =>
        new(Vector2.Lerp(a.Middle, b.Middle, way), MathHelper.Lerp(a.Height, b.Height, way));

    public void Show(Camera camera)
    {
        camera.Position = new Vector3(Middle, camera.Position.Z);
        camera.OrthographicSize = Height / 2;
    }
}
