using Pao.Rooms;

namespace Pao.Tools;

/// <summary>A further place of the hub's strip, as large as a real one: shows what the hub will cost when it has grown.</summary>
public sealed class SpareRoom(int number) : HubRoom
{
    static readonly string[] models = [.. Play.AllScenes.Rooms().Paths
        .Select(path => AppFiles.PathOf("Rooms", System.IO.Path.GetFileNameWithoutExtension(path)))
        .SelectMany(folder => Directory.EnumerateFiles(folder, "*.svg"))];

    public override string Path => $"Assets/Hub/Spare{number}.scena";

    protected override string Drawing => Copy(models[number % models.Length]);

    public static SceneList Some(int count)
    {
        var rooms = new SceneList();
        for (int i = 0; i < count; i++)
        {
            int number = i;
            rooms.Add(() => new SpareRoom(number));
        }
        return rooms;
    }

    protected override void Furnish(SceneBuilder scene, Artwork room) { }

    /// <summary>Another text, so that it shares no pictures with the room it looks like.</summary>
    string Copy(string drawing)
    {
        string copy = System.IO.Path.Combine(DataFolder.Path, $"spare-{number}.svg");
        File.WriteAllText(copy, File.ReadAllText(drawing) + $"<!-- {number} -->");
        return copy;
    }
}
