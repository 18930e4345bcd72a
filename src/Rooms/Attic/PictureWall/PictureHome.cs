namespace Pao.Rooms.Attic;

/// <summary>A nail in the wall. Its trigger is where a picture has to be held to hang there.</summary>
public sealed class PictureHome : Component
{
    public Picture? PictureInPlace { get; set; }
}
