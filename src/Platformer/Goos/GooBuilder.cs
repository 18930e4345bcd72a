namespace Pao.Platformer;

public static class GooBuilder
{
    /// <summary>How far from the bath's middle they splash at first.</summary>
    const float BathersApart = 1.3f;

    /// <summary>All four, each on its mark. Who has none is in the bath already.</summary>
    public static GameObject[] BuildAll(SceneBuilder scene, LevelPlan plan)
    {
        Artwork looks = scene.Draw(Path.Combine(AppContext.BaseDirectory, "Platformer", "Goos", "goos.svg"));
        int bathers = 0;
        return [.. GooKind.All.Select(kind => Build(scene, kind, plan.Has(kind.Name) ? plan.Spot(kind.Name) : InBath(), looks))];

        Vector2 InBath()
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * (0.1f + bathers++ / 3f));
            return plan.Spot(LevelBuilder.Bath) + BathersApart * new Vector2(cos, sin);
        }
    }

    /// <param name="looks">The drawing of all goos, whose pieces it takes; null is a bare blob.</param>
    public static GameObject Build(SceneBuilder scene, GooKind kind, Vector2 at, Artwork? looks = null)
    {
        GameObject goo = scene.Add(kind.Name);
        (goo.Tag, goo.Layer, goo.Position) = ("Goo", kind.Center, new Vector3(at, 0));
        var body = goo.Add<Rigidbody2D>(b => (b.Mass, b.Drag, b.Freeze, b.IsSmooth) = (kind.Mass, kind.Drag, Freeze2D.Rotation, true));
        goo.Add<CircleCollider2D>(c => c.Radius = kind.CenterRadius);

        GameObject form = scene.Add("FormCollider", goo);
        var outline = form.Add<PolygonCollider2D>(c => c.Points = [.. Enumerable.Range(0, 24).Select(i =>
        {
            float angle = MathF.Tau * i / 24;
            return new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * kind.Outline(angle);
        })]);

        Sprite? skin = looks?.Piece(kind.Name).Get<SpriteRenderer>()!.Sprite;
        var mesh = scene.Add("Mesh", goo).Add<MeshRenderer>(r => r.Texture = skin?.Texture);

        GameObject handle = scene.Add("Handle", goo);
        (handle.Tag, handle.Layer) = ("Player", GooLayers.Handle);
        handle.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1.4f, true));
        var hold = handle.Add<TouchHandleScript>();

        GameObject node = scene.Add("Wall", goo);
        (node.IsActive, node.Layer) = (false, kind.Ring);
        node.Add<Rigidbody2D>(b => (b.Mass, b.Drag, b.Freeze, b.IsSmooth, b.FindsFirstContact) = (GooKind.NodeMass, GooKind.NodeDrag, Freeze2D.Rotation, true, false));
        node.Add<CircleCollider2D>(c => (c.Radius, c.Material) = (GooKind.NodeRadius, new PhysicsMaterial2D(0)));
        node.Add<SpringJoint2D>(j => (j.Frequency, j.Damping) = (kind.Spoke, GooKind.Damping));
        node.Add<SpringJoint2D>(j => (j.Frequency, j.Damping) = (kind.Link, GooKind.Damping));
        node.Add<WallScript>();

        goo.Add<GooScript>(g => (g.wall, g.skin, g.formCollider, g.picture) = (node, mesh, outline, skin?.Source ?? RectF.Whole));
        if (looks is not null) AddFace(goo, kind.Name, looks, mesh, hold, body);
        return goo;
    }

    static void AddFace(GameObject goo, string name, Artwork looks, MeshRenderer skin, TouchHandleScript handle, Rigidbody2D body)
    {
        looks.Piece(name).IsActive = false; // it is the texture of the skin
        GameObject eyes = looks.Piece($"{name}-face"), hat = looks.Piece($"{name}-hat");
        eyes.Name = "Eyes";
        foreach (GameObject part in (GameObject[])[hat, eyes])
        {
            part.SetParent(goo, keepWorldPlace: false);
            part.LocalPosition = Vector3.Zero;
        }
        eyes.Add<GooFace>(f =>
        {
            (f.skin, f.handle, f.body, f.hat) = (skin, handle, body, hat);
            (f.open, f.pupils, f.shut, f.happy, f.squeezed) = (Part("open"), Part("pupils"), Part("shut"), Part("happy"), Part("squeezed"));
            (f.smile, f.wow) = (Part("smile"), Part("wow"));
        });

        GameObject Part(string of) => looks.Piece($"{name}-{of}");
    }
}
