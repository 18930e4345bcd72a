namespace Pao.Rooms.Attic;

/// <summary>A nail in the wall. Its trigger is where a picture has to be held to hang there.</summary>
public sealed class PictureHome : HungPlace
{
    public Picture? PictureInPlace { get => (Picture?)Holder; set => Holder = value; }
}
