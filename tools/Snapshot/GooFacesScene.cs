/*
 * Builds a grid of goos for one picture: each entry of acts is a column, each kind a row. Each goo
 * gets a GooCue that runs its column's act shortly after the start, and the last column is set
 * between walls.
 */
using Pao.Goos;

namespace Pao.Tools;

/// <summary>
/// The four goos in all their feelings, one row each, the last one in a gap:
/// <c>--scene GooFaces --do "wait 1.7; shot goos.png"</c>
/// </summary>
public sealed class GooFacesScene : Scene
{
    const float Apart = 3.4f;

    /// <summary>
    /// Columns from left to right. Build puts the walls around the last entry, so an act added at
    /// the end takes them over.
    /// </summary>
    static readonly Action<GameObject>[] acts =
    [
        _ => { },
        goo => Feel(goo, "selection"),
        goo => Feel(goo, "spider"),
        goo => Feel(goo, "fire"),
        goo => Feel(goo, "happy_jump"),
        goo => goo.Need<GooMind>().Poke(new Vector2(-1, 0.4f)),
        goo => goo.SendMessage(Messages.Stun, Vector2.Zero),
        goo => goo.Need<EmotionController>().StartRoutine("Blink"),
        _ => { },
        _ => { },
    ];

    public override string Path => "Assets/Tools/GooFaces.scena";

    protected override void Build(SceneBuilder scene)
    {
        GameObject eye = scene.Add("camera");
        (eye.Tag, eye.Position) = ("MainCamera", new Vector3(0, 0, -10));
        eye.Add(new Camera { OrthographicSize = 9.6f, Background = new Color(0xD9, 0xEC, 0xEA) });
        scene.Add<PhysicsSettingsAdapter>();
        for (int column = 0; column < acts.Length; column++)
        {
            // Centres the columns on 0: ten of them run from -4.5 * 3.4 = -15.3 to 15.3.
            float x = (column - (acts.Length - 1) / 2f) * Apart;
            GameObject[] goos = GooBuilder.BuildAll(scene, kind => new Vector2(x, (1.5f - GooKind.IndexOf(kind.Name)) * 4.4f));
            foreach (GameObject goo in goos) goo.Add(new GooCue { act = acts[column] });
            if (column != acts.Length - 1) continue;
            foreach (GameObject goo in goos) Squeeze(scene, goo);
        }
    }

    static void Feel(GameObject goo, string feeling) => goo.SendMessage(Messages.PlayAnimation, feeling);

    static void Squeeze(SceneBuilder scene, GameObject goo)
    {
        float gap = GooKind.All[GooKind.IndexOf(goo.Name)].EasyGap;
        foreach (int side in (int[])[-1, 1])
        {
            // The wall is 1 wide, so the extra 0.5 puts its inner face at half the gap: a gap of 2
            // gives centres 1.5 to either side.
            GameObject wall = scene.Add("wall");
            (wall.Layer, wall.Position) = (GooLayers.Wall, goo.Position + new Vector3(side * (gap / 2 + 0.5f), 0, 0));
            wall.Add(new BoxCollider2D { Size = new Vector2(1, 4) });
        }
    }

    sealed class GooCue : Component
    {
        public required Action<GameObject> act;

        /// <summary>
        /// A shot at 1.7 s catches the acts half a second in.
        /// </summary>
        protected override void Start() => CallLater(nameof(Act), 1.2f);

        void Act() => act(GameObject);
    }
}
