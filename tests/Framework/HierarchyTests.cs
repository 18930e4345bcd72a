using Mox.Kaprio;

namespace Pao.Tests;

public sealed class HierarchyTests : IDisposable
{
    readonly Stage stage = Stage.Open(_ => { });
    readonly GameObject root = new("Canvas");

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Cleared_children_are_gone_at_once_and_those_asleep_never_wake()
    {
        var closet = new GameObject("closet", root) { IsActive = false };
        Probe.Take();
        new GameObject("sleeper", closet).Add<Probe>();
        GameObject child = new("child", root);

        closet.ClearChildren();
        root.ClearChildren();
        Assert.Empty(root.Children);
        Assert.False(child == null);
        stage.Frame();
        Assert.True(child == null);
        Assert.Equal("", Probe.Take());
    }

    [Fact]
    public void Only_the_live_walk_meets_children_that_are_added_on_the_way()
    {
        GameObject a = new("a", root);
        _ = new GameObject("a1", a);
        _ = new GameObject("b", root);
        var met = new List<string>();

        root.ForEachChildren((_, child) => Grow(child));
        Assert.Equal(["a", "b"], met);
        met.Clear();
        root.ForeachChildren(Grow, deep: false);
        Assert.Equal(["a", "b", "a'", "b'", "a'", "b'"], met);
        met.Clear();
        root.ForEachChildrenRecursive(child => met.Add(child.Name));
        Assert.Equal(["a1", "a"], met[..2]);

        void Grow(GameObject child)
        {
            met.Add(child.Name);
            if (root.Children.Count < 6) _ = new GameObject(child.Name + "'", root);
        }
    }

    [Theory]
    [InlineData(999, true, "below inner")]
    [InlineData(1, true, "inner")]
    [InlineData(999, false, "inner")]
    public void Components_are_sought_as_deep_as_wanted(int maxDepth, bool seekInto, string found)
    {
        GameObject inner = new("inner", root), below = new("below", inner);
        inner.Add<Camera>();
        below.Add<Camera>();
        List<Camera> cameras = root.GetSeekComponentsInChildren<Camera>((_, _) => seekInto, maxDepth: maxDepth);
        Assert.Equal(found, string.Join(' ', cameras.Select(camera => camera.Name)));
    }

    [Fact]
    public void Walks_leave_out_marked_objects_and_what_lies_below_those_switched_off()
    {
        GameObject off = new("off", root) { IsActive = false }, marked = new("marked", root);
        _ = new GameObject("hidden", off);
        marked.Add<StopHierarchySearch>();
        var met = new List<string>();

        GameObjectUtils.ForAllGameObjects(root, o => met.Add(o.Name), beyoundDisabled: false);
        Assert.Equal(["Canvas", "off"], met);
        met.Clear();
        GameObjectUtils.ForAllGameObjects(root, o => met.Add(o.Name), beyoundDisabled: true);
        Assert.Equal(["Canvas", "off", "hidden"], met);
    }

    [Fact]
    public void A_path_leads_back_to_where_an_object_was()
    {
        for (int i = 0; i < 3; i++) _ = new GameObject("Panel", root);
        GameObject panel = new("Panel", root), button = new("Button", panel), other = new("other") { LocalPosition = Vector3.One };
        string path = "";
        GameObjectUtils.GetHierarchyPath(button, ref path);
        Assert.Equal($"Canvas!{root.SiblingIndex}/Panel!3/Button", path);

        GameObjectUtils.PlaceGOInPath(root, path, other);
        Assert.Same(panel, other.Parent);
        Assert.Equal(Vector3.One, other.LocalPosition);
        Assert.Same(button, GameObjectUtils.GetGameObjectWithHierarchyPath(root, path));
    }

    [Theory]
    [InlineData("Canvas/Panel!9", "Paths do not match! illegal sibling index for Canvas/Panel!9")]
    [InlineData("Canvas/Button!0", "Paths do not match! for Canvas/Button!0")]
    [InlineData("Canvas/Button", "Paths do not match! for Canvas/Button")]
    [InlineData("Sheet!0/Panel!0", "Could not get hierarchy path objects Sheet!0/Panel!0 || Sheet!0")]
    [InlineData("Canvas/Button!x", "Could not parse sibling index from x", "Paths do not match! for Canvas/Button!x")]
    public void A_path_that_leads_nowhere_is_reported(string path, params string[] errors)
    {
        _ = new GameObject("Panel", root);
        Assert.Null(GameObjectUtils.GetGameObjectWithHierarchyPath(root, path));
        Assert.Equal(errors, stage.TakeErrors().Select(error => error.Split('\n')[0]));
    }

    [Fact]
    public void World_scale_is_reached_under_scaled_parents()
    {
        root.LocalScale = new Vector3(2, 4, 1);
        GameObject child = new("child", root);
        child.SetGlobalScale(new Vector3(1, 1, 3));
        Assert.Equal(new Vector3(0.5f, 0.25f, 3), child.LocalScale);
    }
}
