namespace Pao.Rooms.Hall;

/// <summary>What several pieces of furniture here are made of.</summary>
static class Furniture
{
    /// <summary>Doors that the triggers "Open" and "Close" move.</summary>
    public static Animator AddDoors(this GameObject thing, Animation? shut, Animation open, Animation close) => thing.Add<Animator>(doors =>
    {
        doors.State("shut", shut);
        doors.State("open", open);
        doors.State("close", close).To("shut");
        doors.FromAnyTo("open").When("Open");
        doors.FromAnyTo("close").When("Close");
    });
}
