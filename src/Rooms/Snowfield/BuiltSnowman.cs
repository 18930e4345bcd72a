using Pao.Games.MakeAFace;
using Pao.Shell.Snowman;

namespace Pao.Rooms.Snowfield;

/// <summary>The way to where snowmen are dressed: one of them, with a bucket and a scarf until a child has built another.</summary>
static class BuiltSnowman
{
    const float Size = 0.5f;

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject place = room.Piece("snowman");
        SnowmanFigure snowman = SnowmanFigure.Build(scene, place, RoomLook.Palette);
        place.LocalScale = new Vector3(Size);
        snowman.Place.LocalPosition = Vector3.Zero;
        snowman.Drawing.GameObject.Add(new RoomLook { artwork = snowman.Drawing });

        foreach (GameObject point in snowman.AttachPoints.Children)
            point.LocalPosition = snowman.Template(point.Name, SnowmanFigure.Roles[0].Name).LocalPosition;
        // What he wears hangs exactly on its place, wherever that is.
        foreach (GameObject template in snowman.Templates) template.LocalPosition = Vector3.Zero;
        foreach (GameObject point in snowman.AttachPoints.Children) snowman.Template(point.Name, SnowmanFigure.Roles[0].Name).Copy(point);

        // He says who he is while the child is already on the way to him.
        (snowman.Voice.Clip, snowman.Voice.RingsOut) = (scene.Sound("snowman-hello"), true);
        snowman.Place.Opens<MakeAFaceScene>().AddOnTap(new SnowmanController
        {
            prefabs = [.. snowman.Templates],
            attachables = [.. snowman.AttachPoints.Children],
        }, s => s.OnTouch());
    }
}
