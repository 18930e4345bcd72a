/*
 * Lays out one character for each entry of acts in a grid of nine columns, scaled to its cell, and
 * hands each its act in a Cue. Build reads Who, so Program sets it from --character before the
 * scene is opened.
 */
using Pao.Shell.Characters;

namespace Pao.Tools;

/// <summary>
/// One character in all feelings and moves side by side, to see what the drawing can't do yet:
/// <c>--scene Rehearsal --character nuli --do "wait 0.4; shot nuli.png"</c>
/// </summary>
public sealed class RehearsalScene : Scene
{
    const int Columns = 9;
    const float Width = 19.2f / Columns, Height = 2.7f;

    static readonly Action<Character>[] acts =
    [
        .. Enum.GetValues<Feeling>().Select(feeling => (Action<Character>)(c => c.Show(feeling))),
        .. Enumerable.Range(0, 4).Select(step => (Action<Character>)(c => StepOf("walk", step / 4f, c))),
        .. Enumerable.Range(1, 3).Select(step => (Action<Character>)(c => StepOf("jump", step / 5f, c))),
        c => c.Wave(), c => c.Clap(), c => c.Cheer(), c => c.ShakeHead(), c => c.Eat(),
        c => c.PointAt(c.Position + new Vector3(3, 3, 0)), c => c.PointAt(c.Position + new Vector3(-3, 0, 0)),
        c => c.Sit(), c => c.Sleep(),
        .. Enumerable.Range(0, 4).Select(move => (Action<Character>)(c => c.Dance(1, move))),
        .. Enumerable.Range(1, 5).Select(pose => (Action<Character>)(c => c.Pose(pose))),
    ];

    public static string Who { get; set; } = "nuli";

    public override string Path => "Assets/Tools/Rehearsal.scena";

    protected override void Build(SceneBuilder scene)
    {
        scene.Add("camera").Add(new Camera { Background = new Color(0xA9, 0xD6, 0xC4) }).Position = new Vector3(0, 0, -10);
        for (int i = 0; i < acts.Length; i++)
        {
            Character character = scene.Character(Who);
            // Divides by the drawn height at scale 1, so that a character of any size fills 98 %
            // of its cell: 2.646 / 5.292 gives 0.5.
            float size = Height * 0.98f / (character.drawing.Area.Height * character.facing.LocalScale.Y);
            character.LocalScale = new Vector3(size, size, 1);
            // Fills row by row from the top left: i = 10 is column 1, row 1, so x = 1.5 * 2.133 -
            // 9.6 = -6.4 and y = 5.4 - 1.93 * 2.7 = 0.189.
            character.Position = new Vector3((i % Columns + 0.5f) * Width - 9.6f, 5.4f - (i / Columns + 0.93f) * Height, 0);
            character.GameObject.Add(new Cue { act = acts[i] });
        }
    }

    static void StepOf(string state, float share, Character character)
    {
        // Speed 0 holds the pose at its share of the animation: walk at 0, 0.25, 0.5 and 0.75,
        // jump at 0.2, 0.4 and 0.6.
        character.Animator.Speed = 0;
        character.Animator.Set("Walking", state == "walk");
        character.Animator.Play(state, 0, share);
    }
}
