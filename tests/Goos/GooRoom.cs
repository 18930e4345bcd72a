using Pao.Goos;

namespace Pao.Tests;

/// <summary>Four goos on an empty floor, or between walls, and fingers that know places of the game.</summary>
static class GooRoom
{
    public static Stage Open(Func<GooKind, Vector2> place, params (Vector2 Middle, Vector2 Size)[] walls) => Stage.Open(scene =>
    {
        scene.Add<PhysicsSettingsAdapter>();
        GameObject eye = scene.Add("camera");
        (eye.Tag, eye.Position) = ("MainCamera", new Vector3(0, 0, -50));
        eye.Add(new Camera { OrthographicSize = LevelPlan.Height / 2 });
        foreach ((Vector2 middle, Vector2 size) in walls)
        {
            GameObject wall = scene.Add("wall");
            (wall.Tag, wall.Layer, wall.Position) = ("Wall", GooLayers.Wall, new Vector3(middle, 0));
            wall.Add(new BoxCollider2D { Size = size });
        }
        GooBuilder.BuildAll(scene, place);
        SimpleTouchManager.Build(scene);
    });

    public static GameObject Goo(string name) => World.Scenes.Find(name)!;

    public static Vector2 PlaceOf(string goo) => Goo(goo).Position.ToVector2();

    public static Vector2 OnScreen(Vector2 place) => place / LevelPlan.Height * Screen.Height + Screen.Size / 2;
}
