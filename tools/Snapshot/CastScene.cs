/*
 * Sets up a group portrait: each entry of the table gives a character's place, feeling and, if
 * wanted, a gesture. Build only places them and hands each a Cue, which shows the feeling and
 * starts the gesture once the scene runs.
 */
using Pao.Shell.Characters;

namespace Pao.Tools;

/// <summary>Everybody at their true size: <c>--scene Cast --window 1920x1080 --do "wait 0.7; shot docs/cast.png"</c></summary>
public sealed class CastScene : Scene
{
    /// <summary>Those at the back first.</summary>
    static readonly (string Name, float X, float Y, Feeling Feeling, Action<Character>? Act)[] group =
    [
        ("dovre", 0.35f, -3.1f, Feeling.Calm, null),
        ("tirra", -4.3f, -3.4f, Feeling.Calm, null),
        ("silke", 6.9f, -1.9f, Feeling.Fondness, null),
        ("rassel", 4.5f, -3.7f, Feeling.Calm, c => c.Wave()),
        ("eldur", -6.9f, -4, Feeling.Calm, c => c.Pose(1)),
        ("nuli", -2.1f, -4.2f, Feeling.Joy, null),
        ("pytt", 0.9f, -4.6f, Feeling.Calm, c => c.Wave()),
    ];

    public override string Path => "Assets/Tools/Cast.scena";

    protected override void Build(SceneBuilder scene)
    {
        scene.Add("camera").Add(new Camera { Background = new Color(0x2B, 0x6A, 0x70) }).Position = new Vector3(0, -0.6f, -10);
        foreach (var (name, x, y, feeling, act) in group)
        {
            Character character = scene.Character(name);
            character.Position = new Vector3(x, y, 0);
            // Left to a Cue because its Start runs after building, when the character can be found
            // on the same object. A null gesture leaves just the feeling.
            character.GameObject.Add(new Cue
            {
                act = c =>
                {
                    c.Show(feeling);
                    act?.Invoke(c);
                },
            });
        }
    }
}
