using Mox.Kaprio;
using Mox.Kaprio.JSON;
using Mox.Kaprio.Papyrus;
using Mox.Kaprio.Zuzerovavev;
using Mox.Kaprio.Zuzerovavev.Components;

namespace Pao.Tests;

public sealed class PapyrusTests : IDisposable
{
    const string Templates = "Test/Toys";

    readonly List<string> heard = [];
    readonly AppPlay app;
    readonly GameObject root;

    public PapyrusTests()
    {
        Directory.CreateDirectory(PapyrusVault.LibrarySerializationPath);
        foreach (string name in (string[])["shelf", "duck", "ball"])
            Resources.Add($"{Templates}/{name}", () =>
            {
                var template = new GameObject(name);
                if (name == "shelf") template.Add<RectTransform>();
                return template;
            });

        app = new AppPlay(contents: ("Game", scene =>
        {
            GameObject room = scene.Add("room"), placeholder = scene.Add("placeholder");
            placeholder.IsActive = false;
            room.Position = new Vector3(12, 3, 0);
            scene.AddCamera().GameObject.Add<ContentSequenceManagerCamera>();
            room.Add(new PapyrusDeserializer { _filename = "toys", _deserializeTo = room, _placeholder = placeholder })
                .OnDeserializeCompleted.AddListener((go, wasSerialized) => heard.Add($"{go.Name} {wasSerialized}"));
            room.Add<GainFocusOnPapyrusDeserialize>();
        }));
        root = new GameObject("shelf") { LocalScale = new Vector3(2, 2, 1) };
        root.Add<RectTransform>().SizeDelta = new Vector2(300, 40);
        GameObject duck = new("duck", root) { LocalPosition = new Vector3(1, 2, 3), LocalAngle = 30 };
        duck.Add<Canvas>(canvas => (canvas.OverrideSorting, canvas.SortingOrder) = (true, 7));
        _ = new GameObject("ball", duck);
        _ = new GameObject("ball", root) { IsActive = false };
        _ = new GameObject("unknown", root);
    }

    public void Dispose()
    {
        foreach (string name in (string[])["shelf", "duck", "ball"]) Resources.Remove($"{Templates}/{name}");
        Directory.Delete(PapyrusVault.LibrarySerializationPath, recursive: true);
        app.Dispose();
    }

    [Fact]
    public void An_arrangement_is_rebuilt_from_templates_as_it_stood()
    {
        Assert.True(PapyrusHierarchySerializer.Serialize(root, "toys", Templates));
        GameObject room = new("room");
        var built = new List<string>();
        Assert.True(PapyrusHierarchyDeserializer.Deserialize("toys", room, go => built.Add(go.Name)));

        Assert.Equal(["ball", "duck", "ball", "shelf"], built);
        GameObject shelf = Assert.Single(room.Children), duck = shelf.Children[0], original = root.Children[0];
        Assert.Equal((root.LocalScale, root.Rect!.SizeDelta), (shelf.LocalScale, shelf.Rect!.SizeDelta));
        Assert.Equal(
            (original.LocalPosition, original.LocalRotation, original.LocalScale, original.Rect!.SizeDelta),
            (duck.LocalPosition, duck.LocalRotation, duck.LocalScale, duck.Rect!.SizeDelta));
        Canvas canvas = duck.Need<Canvas>();
        Assert.Equal((true, 7), (canvas.OverrideSorting, canvas.SortingOrder));
    }

    [Theory]
    [InlineData(PapyrusSerializationFlags.Default, 3)]
    [InlineData(PapyrusSerializationFlags.IgnoreDisabledGameObjects, 2)]
    public void What_is_switched_off_can_be_left_out(PapyrusSerializationFlags flags, int children)
    {
        PapyrusHierarchySerializer.SerializeNode(root, out NodeDictionary? node, Templates, flags);
        Assert.Equal(["name", "prefabLibraryPath", "transform", "children"], node!.Keys);
        Assert.Equal(children, node.Get<NodeDictionary>("children").Count);
        Assert.All(node.Get<NodeDictionary>("children").Keys, id => Assert.Matches("^[0-9a-f]{32}$", id));
    }

    [Fact]
    public void Only_a_snapshot_written_just_before_draws_the_camera_to_it()
    {
        PapyrusHierarchySerializer.Serialize(root, "toys", Templates);
        app.Load("Game");
        Assert.Equal("shelf", Assert.Single(World.Scenes.Find("room")!.Children).Name);
        Assert.Equal(["room True"], heard);
        Assert.Equal(12, Camera.Main!.Position.X);

        app.Load("Hub");
        app.Load("Game");
        Assert.Equal(["room True", "room False"], heard);
        Assert.Equal(0, Camera.Main!.Position.X);
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData("{ \"name\":", true)]
    [InlineData("null", true)]
    [InlineData("{\"name\":\"duck\"}", true)]
    public void A_placeholder_stands_in_for_a_damaged_snapshot_but_not_for_a_missing_one(string? content, bool isShown)
    {
        if (content is not null) File.WriteAllText(PapyrusVault.GetLibrarySerializationPath("toys"), content);
        app.Load("Game");
        Assert.Equal(isShown, World.Scenes.Find("placeholder") is not null);
        Assert.Equal(isShown ? 1 : 0, app.Stage.TakeErrors().Length);
        Assert.Empty(heard);
    }
}
