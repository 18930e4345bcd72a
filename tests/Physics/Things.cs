namespace Pao.Tests;

/// <summary>Small things to try physics with.</summary>
static class Things
{
    public const float Step = 0.02f;

    public static GameObject Object(string name, float x = 0, float y = 0, GameObject? parent = null)
    {
        var o = new GameObject(name, parent);
        o.Position = new Vector3(x, y, 0);
        return o;
    }

    public static Rigidbody2D Ball(string name, float x, float y, float radius = 0.5f)
    {
        GameObject o = Object(name, x, y);
        o.Add(new CircleCollider2D { Radius = radius });
        return o.Add<Rigidbody2D>();
    }

    public static BoxCollider2D Box(string name, float x, float y, float width = 1, float height = 1) =>
        Object(name, x, y).Add(new BoxCollider2D { Size = new Vector2(width, height) });

    public static CircleCollider2D Area(string name, float x, float y, float radius = 1) =>
        Object(name, x, y).Add(new CircleCollider2D { Radius = radius, IsTrigger = true });

    /// <summary>Frames of exactly one physics step.</summary>
    public static void Steps(this Stage stage, int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            stage.World.Frame(Step);
            stage.World.EndFrame();
        }
    }
}
