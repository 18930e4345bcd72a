using Pao.Racing;

namespace Pao.Tests.Racing;

/// <summary>A vehicle of the game on a road of the test's own.</summary>
sealed class RoadScene(int vehicle, Func<float, float> height) : Scene
{
    const int From = -40, To = 400;

    public override string Path => "Assets/Test.scena";

    public override string Folder => AppFiles.PathOf("Racing");

    public static Stage Open(out GameObject vehicle, Func<float, float>? height = null, int number = 0)
    {
        var stage = new Stage();
        World.Scenes.Load(new RoadScene(number, height ?? (_ => 0)));
        stage.Frame();
        vehicle = World.Scenes.FindTagged("Player")!;
        return stage;
    }

    protected override void Build(SceneBuilder scene)
    {
        scene.Add("eye").Add<Camera>().Position = new Vector3(0, 0, -10);
        scene.Add("MeshPiece").Add(new EdgeCollider2D
        {
            Points = [.. Enumerable.Range(From, To - From).Select(x => new Vector2(x, height(x)))],
            Material = new PhysicsMaterial2D(0.9f),
        });
        GameObject tested = VehicleBuilder.BuildAll(scene)[vehicle];
        (tested.Position, tested.IsActive) = (new Vector3(0, 1.1f, 0), true);
        GameObject line = Wayside.MakeLine(new ThingBuilder(scene));
        (line.Position, line.IsActive) = (new Vector3(-20, 0, 0), true);
    }
}
