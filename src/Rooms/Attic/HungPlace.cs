namespace Pao.Rooms.Attic;

/// <summary>Where one thing can hang. Its trigger is where the thing has to be held for that.</summary>
public abstract class HungPlace : Component
{
    public Component? Holder { get; set; }
}
