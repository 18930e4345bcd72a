namespace Pao.Tests;

public sealed class PickingTests
{
    [Theory]
    [InlineData(450, 450, "pea")]
    [InlineData(500, 450, "pea")]
    [InlineData(520, 350, "plate")]
    [InlineData(1000, 500, "left")]
    [InlineData(1055, 500, "left")]
    [InlineData(1065, 500, "right")]
    [InlineData(1095, 500, "right")]
    [InlineData(1200, 500, null)]
    [InlineData(1460, 500, "card")]
    [InlineData(1510, 500, "back")]
    public void A_finger_hits_what_lies_in_front_or_a_small_thing_beside_it(float x, float y, string? expected)
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddPatch("plate", 300, 300, 300, 300);
            scene.AddPatch("pea", 440, 440, 20, 20);
            scene.AddPatch("left", 1000, 480, 40, 40);
            scene.AddPatch("right", 1080, 480, 40, 40);
            scene.AddPatch("back", 1400, 400, 200, 200);
            scene.AddPatch("card", 1300, 400, 200, 200);
            scene.AddPatch("off", 0, 0, 1920, 1080).Need<TouchArea>().Enabled = false;
            scene.AddPatch("hidden", 0, 0, 1920, 1080).IsActive = false;
            scene.AddPatch("shrunk", 1200, 500, 40, 40).LocalScale = Vector3.Zero;
        });
        Assert.Equal(expected, Picking.At(new(x, y))?.Name);
    }

    /// <summary>Before all else stands a gate. Only its left post is painted, and its lamp, which reaches beyond it, is off.</summary>
    [Theory]
    [InlineData(620, "gate")]
    [InlineData(800, "star")]
    [InlineData(660, "gate")]
    [InlineData(745, "star")]
    [InlineData(1075, "gate")]
    [InlineData(1300, null)]
    public void A_finger_hits_what_it_sees_through_a_gate(float x, string? expected)
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            Thing("mole", 1000, 1150, order: 0);
            Draw(scene.Add("floor"), 950, 1200, order: 1);
            Thing("star", 740, 880, order: 2, new Ink(7, 1, [0b1111100]));
            Draw(scene.Add("light"), 600, 1200, order: 3).Material = new Material(BlendMode.Additive);
            GameObject gate = Thing("gate", 600, 1200, order: 4, new Ink(30, 1, [0b11, 0, 0, 0]));
            Draw(scene.Add("lamp", gate), 600, 1400, order: 5).Color = Color.Transparent;

            GameObject Thing(string name, float left, float right, int order, Ink? ink = null)
            {
                GameObject thing = scene.Add(name);
                Draw(thing, left, right, order, ink);
                thing.Add<TouchEvents>();
                thing.GetOrAdd<TouchArea>();
                return thing;
            }

            static SpriteRenderer Draw(GameObject thing, float left, float right, int order, Ink? ink = null)
            {
                thing.Position = new Vector3((left + right - Screen.Width) / 200, 0, 0);
                var size = new Vector2(right - left, 400) / 100;
                var sprite = new Sprite { Texture = new Texture(1, 1), Size = size, Ink = ink ?? new Ink(1, 1, [1]) };
                return thing.Add(new SpriteRenderer { Sprite = sprite, SortingOrder = order });
            }
        });
        Assert.Equal(expected, Picking.At(new(x, 540))?.Name);
    }

    [Fact]
    public void A_line_that_isnt_drawn_yet_makes_its_button_no_larger()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            GameObject moon = scene.Add("moon"), ring = scene.Add("ring", moon);
            moon.Position = new Vector3(8, 4, 0);
            moon.Add<LineRenderer>(l => l.Points.AddRange([Vector3.Zero, Vector3.UnitX]));
            ring.Add<LineRenderer>();
            moon.Add<TouchArea>();
        });
        Assert.Null(Picking.At(new(1200, 700)));
    }

    [Fact]
    public void All_hits_come_front_first_with_their_place_in_the_world()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddPatch("far", 0, 0, 400, 400).LocalPosition += Vector3.UnitZ;
            scene.AddPatch("near", 0, 0, 400, 400).LocalPosition -= Vector3.UnitZ;
            scene.AddPatch("middle", 0, 0, 400, 400);
            scene.AddPatch("elsewhere", 500, 0, 400, 400);
        });
        List<PickHit> hits = Picking.All(new(100, 100));
        Assert.Equal(["near", "middle", "far"], hits.Select(hit => hit.GameObject.Name));
        Assert.Equal(new Vector3(-8.6f, -4.4f, -1), hits[0].WorldPoint);
    }

    [Fact]
    public void Cameras_in_front_and_their_layers_decide()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera().Layers = 1;
            Camera overlay = scene.AddCamera();
            (overlay.Depth, overlay.Layers) = (1, 2);
            scene.AddPatch("sign", 0, 0, 400, 400).Layer = 1;
            scene.AddPatch("wall", 0, 0, 800, 800);
            scene.AddPatch("secret", 0, 0, 800, 800).Layer = 2;
        });
        Assert.Equal("sign", Picking.At(new(100, 100))?.Name);
        Assert.Equal("wall", Picking.At(new(600, 100))?.Name);
    }

    [Fact]
    public void Canvases_colliders_and_touch_areas_are_picked_alike()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddPatch("room", 0, 0, 1920, 1080);
            scene.Add("ball").Add<BoxCollider2D>();

            GameObject canvas = scene.Add<Canvas>(c => c.Kind = CanvasKind.Screen).GameObject;
            Put("button", 300).GameObject.Add<Draggable>();
            Put("label", 600);
            Put("glow", 960).IsTouchTarget = false;

            Image Put(string name, float x)
            {
                Image image = scene.Add(name, canvas).Add<Image>();
                image.Rect.Pin(0, 0.5f, new Vector2(x, 0)).SizeDelta = new Vector2(60);
                return image;
            }
        });
        Assert.Equal("button button label room ball",
            string.Join(' ', new[] { 330, 380, 630, 680, 960 }.Select(x => Picking.At(new(x, 540))?.Name)));

        stage.Drag(new(330, 540), new(430, 640));
        Assert.Equal("button", Picking.At(new(430, 640))?.Name);
    }
}
