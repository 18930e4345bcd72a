namespace Pao.Shell.Characters;

/// <summary>Brings characters into scenes: <c>Character nuli = scene.Character("nuli");</c></summary>
public static class Cast
{
    /// <summary>How large they stand in rooms, of the size that they are drawn in.</summary>
    const float Size = 0.55f;

    /// <summary>Everybody there is. Each has a drawing of this name, and "name-hello.ogg" and so on in the folder of sounds.</summary>
    public static readonly string[] Names = ["nuli", "pytt", "eldur", "silke", "rassel", "tirra", "dovre"];

    static string Folder => AppFiles.PathOf("Shell", "Characters");

    /// <summary>A character who stands with both feet on the object's position, and looks to the right.</summary>
    public static Character Character(this SceneBuilder scene, string name, GameObject? parent = null)
    {
        if (!Names.Contains(name))
        {
            Log.Error($"Nobody is called '{name}'. There are {string.Join(", ", Names)}.");
            name = Names[0];
        }
        GameObject whole = scene.Add(name, parent), facing = scene.Add("facing", whole);
        facing.LocalScale = new Vector3(Size, Size, 1);
        Artwork drawing = scene.Draw(Path.Combine(Folder, name + ".svg"), facing);
        drawing.GameObject.LocalPosition = -drawing.Piece("shadow").LocalPosition;

        Animation[] manners = Manners.Of(name);
        Face face = drawing.Piece("neck").Add<Face>(f => f.Learn(manners));
        whole.Add<Animator>(animator => Moves.Teach(animator, manners));
        return whole.Add(new Character
        {
            drawing = drawing,
            face = face,
            facing = facing,
            voice = LoadVoice(name),
        });
    }

    /// <summary>
    /// Somebody to keep a child company: <c>scene.Friend("nuli", 430, 830);</c> stands there in the drawing, looks towards its middle and
    /// answers taps.
    /// </summary>
    /// <param name="drawing">Needed only if that was moved.</param>
    public static Character Friend(this SceneBuilder scene, string name, float x, float y, GameObject? drawing = null)
    {
        Character friend = scene.Friend(name, drawing);
        friend.LocalPosition = Screen.FromDrawing(x, y);
        friend.Face(right: x < Screen.Width / 2);
        return friend;
    }

    /// <summary>Stands on the pivot of a piece.</summary>
    public static Character Friend(this SceneBuilder scene, string name, GameObject? place)
    {
        Character friend = scene.Character(name, place);
        friend.GameObject.AddOnTap<Friend>(f => f.Answer());
        return friend;
    }

    static Dictionary<string, Clip> LoadVoice(string name) =>
        Directory.EnumerateFiles(Path.Combine(Folder, "sounds"), name + "-*.ogg").Select(Clip.Load)
            .ToDictionary(clip => clip.Name[(name.Length + 1)..]);
}
