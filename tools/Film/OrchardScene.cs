/*
 * Builds the stage on which a Director plays its script: a camera, a drawing whose cloud drifts
 * and whose leaves sway, and four characters. The Director receives the apple out of the drawing
 * and the cast by name, so these four names are the ones that a script line can begin with.
 */
using Pao.Shell.Characters;

namespace Pao.Tools.Film;

/// <summary>A meadow with an apple tree. Whoever is in the film waits beside it.</summary>
sealed class OrchardScene(string[] script, string television) : Scene
{
    const float Size = 0.6f;

    public override string Path => "Assets/Tools/Orchard.scena";

    /// <summary>
    /// Program passes src/Shell/Media/Television, so four steps up lead to the root of the project.
    /// </summary>
    public override string Folder => System.IO.Path.Combine(television, "../../../../tools/Film");

    protected override void Build(SceneBuilder scene)
    {
        Camera camera = scene.Add("camera").Add<Camera>();
        camera.Position = new Vector3(0, 0, -10);
        Artwork orchard = scene.Draw("orchard.svg");
        orchard.Piece("cloud")
            .Add<AnimationPlayer>(p => p.Add(new Animation("drift").Move("", Axis.X, (0, -4), (100, 5, Ease.Linear)).Loop()));
        orchard.Piece("leaves").Add(new Sway { Stretch = 0.012f, Seconds = 3.5f });
        var cast = new Dictionary<string, Character>();
        foreach (string name in (string[])["dovre", "nuli", "pytt", "silke"])
        {
            Character character = scene.Character(name);
            character.LocalScale = new Vector3(Size, Size, 1);
            // Only a waiting place: the script brings each one in with a line such as "nuli stands
            // at 2".
            character.Position = new Vector3(-14, Director.Ground, 0);
            cast[name] = character;
        }
        scene.Add("director").Add(new Director
        {
            script = script,
            cast = cast,
            camera = camera,
            apple = orchard.Piece("apple"),
            television = television,
        });
    }
}
