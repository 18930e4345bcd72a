namespace Pao.Goos;

/// <summary>Puts a goo together: its body and ring here, its face, voice and tricks in <see cref="GooSoul"/>.</summary>
public static class GooBuilder
{
    /// <summary>How far from the bath's middle they splash at first.</summary>
    const float BathersApart = 1.3f;

    /// <summary>All four, each on its mark. Who has none is in the bath already.</summary>
    public static GameObject[] BuildAll(SceneBuilder scene, LevelPlan plan)
    {
        int bathers = 0;
        GameObject[] goos = BuildAll(scene, kind => plan.Has(kind.Name) ? plan.Spot(kind.Name) : InBath());
        foreach (GameObject bather in goos.Where(goo => !plan.Has(goo.Name))) bather.GetInChildren<MoveStartScript>()!.hasMoved = true;
        return goos;

        Vector2 InBath()
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * (0.1f + bathers++ / 3f));
            return plan.Spot(LevelBuilder.Bath) + BathersApart * new Vector2(cos, sin);
        }
    }

    public static GameObject[] BuildAll(SceneBuilder scene, Func<GooKind, Vector2> place)
    {
        GameObject[] goos = [.. GooKind.All.Select(kind => GooSoul.Give(scene, kind, Build(scene, kind, place(kind))))];
        foreach (GameObject goo in goos) goo.Need<GooMind>().friends = [.. goos.Where(other => other != goo)];
        return goos;
    }

    /// <summary>A bare blob that can be held.</summary>
    public static GameObject Build(SceneBuilder scene, GooKind kind, Vector2 at)
    {
        GameObject goo = scene.Add(kind.Name);
        (goo.Tag, goo.Layer, goo.Position) = ("Goo", kind.Center, new Vector3(at, 0));
        var body = goo.Add(new Rigidbody2D
        {
            Mass = kind.Mass,
            Drag = kind.Drag,
            Freeze = Freeze2D.Rotation,
            IsSmooth = true,
        });
        goo.Add(new CircleCollider2D { Radius = kind.CenterRadius });

        GameObject form = scene.Add("FormCollider", goo);
        var outline = form.Add(new PolygonCollider2D
        {
            Points = [.. Enumerable.Range(0, 24).Select(i =>
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * i / 24);
                return new Vector2(sin, cos) * kind.Outline(MathF.Tau * i / 24);
            })],
        });

        GameObject shadow = scene.Add("Shadow", goo);
        shadow.Add(new MeshRenderer { Color = new Color(58, 42, 68) * 0.2f });
        GameObject mesh = scene.Add("Mesh", goo);
        mesh.Add<MeshRenderer>();
        var skin = mesh.Add(new GooSkin { body = body, shadow = shadow, Dough = new Dough(kind.Jelly) });

        GameObject node = scene.Add("Wall", goo);
        (node.IsActive, node.Layer, node.Tag) = (false, kind.Ring, "GooOutside");
        node.Add(new Rigidbody2D
        {
            Mass = GooKind.NodeMass,
            Drag = GooKind.NodeDrag,
            Freeze = Freeze2D.Rotation,
            IsSmooth = true,
            FindsFirstContact = false,
        });
        node.Add(new CircleCollider2D { Radius = GooKind.NodeRadius, Material = new PhysicsMaterial2D(0) });
        node.Add(new SpringJoint2D { Frequency = kind.Spoke, Damping = GooKind.Damping });
        node.Add(new SpringJoint2D { Frequency = kind.Link, Damping = GooKind.Damping });
        node.Add<WallScript>();

        goo.Add(new GooScript { wall = node, skin = skin, formCollider = outline });
        return goo;
    }
}
