using Mox.Kaprio.Touches;
using Mox.Kaprio.Zuzerovavev;
using Pao.Shell.Menu;

namespace Pao.Rooms.Hub;

/// <summary>Holds the strip of rooms and the camera that a finger pushes along it.</summary>
public sealed class HubScene : Scene
{
    public override string Path => "Assets/Hub/Hub.scena";

    protected override void Build(SceneBuilder scene)
    {
        SeasonController.Build(scene);
        GameObject ground = scene.Add<Canvas>().GameObject;
        GameObject strip = scene.Add("strip", ground);
        strip.Add<RectTransform>();
        strip.Add<TouchPane>();
        var drag = strip.Add<DragTracker>();

        // It moves before the strip follows it.
        GameObject eye = scene.Add("camera");
        eye.Tag = "MainCamera";
        eye.Add(new Camera { OrthographicSize = HubRoom.View / 2 });
        eye.Add(new ToggleSkyDayNight { skyColorDay = new(0xA6, 0xD3, 0xDC), skyColorNight = new(0x2A, 0x3D, 0x70) });
        eye.Add<TouchRaycastHandler>();
        eye.Add(new ContentSequenceManagerCamera { dragTracker = drag });

        Posts.Raise(scene, strip);
        scene.Add<WayOutAtNight>();
        scene.Add(new NewDay { place = scene.Add<ReturnTicket>() });
        scene.Add(new RoomKeeper { strip = strip.Rect! });
        Canvas? menu = GameMenu.Build(scene);
        // The train comes through the country of the hub's time of day and season.
        if (menu?.GameObject.GetInChildren<Artwork>() is { } land) land.GameObject.Add(new RoomLook { artwork = land });
        WayOut.Build(scene, menu);
        GameObject music = scene.Add("music");
        music.Add(new AudioSource { Clip = scene.Music("stroll"), Loop = true, PlayOnAwake = true });
        music.Add<HubMusic>();
        scene.Add(new ContentSequenceManager { contentHolder = strip.Rect! });
    }
}
