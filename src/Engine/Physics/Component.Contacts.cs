namespace Pao.Engine;

/// <summary>
/// What physics tells the objects of both colliders, and of the bodies that these belong to. Disabled components hear it too.
/// </summary>
public abstract partial class Component
{
    /// <summary>A collider has come into a trigger, or was in it when either was switched on. Both sides hear of it.</summary>
    protected virtual void OnTriggerEnter2D(Collider2D other) { }

    /// <summary>Every further physics step that it is inside, also while both rest.</summary>
    protected virtual void OnTriggerStay2D(Collider2D other) { }

    /// <summary>It has left, or either was switched off or destroyed: see <see cref="Collider2D.ReportsSwitchingOff"/>.</summary>
    protected virtual void OnTriggerExit2D(Collider2D other) { }

    protected virtual void OnCollisionEnter2D(Collision2D collision) { }
    protected virtual void OnCollisionExit2D(Collision2D collision) { }

    /// <summary>A joint of this object broke. It is destroyed right after.</summary>
    protected virtual void OnJointBreak2D(Joint2D joint) { }

    protected virtual void OnTriggerEnter3D(Collider3D other) { }
    protected virtual void OnTriggerStay3D(Collider3D other) { }
    protected virtual void OnTriggerExit3D(Collider3D other) { }
    protected virtual void OnCollisionEnter3D(Collision3D collision) { }
    protected virtual void OnCollisionExit3D(Collision3D collision) { }

    internal static class ContactCalls
    {
        public static readonly ContactCall<Collider2D> TriggerEnter2D = new("OnTriggerEnter2D", (c, other) => c.OnTriggerEnter2D(other));
        public static readonly ContactCall<Collider2D> TriggerStay2D = new("OnTriggerStay2D", (c, other) => c.OnTriggerStay2D(other));
        public static readonly ContactCall<Collider2D> TriggerExit2D = new("OnTriggerExit2D", (c, other) => c.OnTriggerExit2D(other));
        public static readonly ContactCall<Collision2D> CollisionEnter2D = new("OnCollisionEnter2D", (c, hit) => c.OnCollisionEnter2D(hit));
        public static readonly ContactCall<Collision2D> CollisionExit2D = new("OnCollisionExit2D", (c, hit) => c.OnCollisionExit2D(hit));
        public static readonly ContactCall<Joint2D> JointBreak2D = new("OnJointBreak2D", (c, joint) => c.OnJointBreak2D(joint));

        public static readonly ContactCall<Collider3D> TriggerEnter3D = new("OnTriggerEnter3D", (c, other) => c.OnTriggerEnter3D(other));
        public static readonly ContactCall<Collider3D> TriggerStay3D = new("OnTriggerStay3D", (c, other) => c.OnTriggerStay3D(other));
        public static readonly ContactCall<Collider3D> TriggerExit3D = new("OnTriggerExit3D", (c, other) => c.OnTriggerExit3D(other));
        public static readonly ContactCall<Collision3D> CollisionEnter3D = new("OnCollisionEnter3D", (c, hit) => c.OnCollisionEnter3D(hit));
        public static readonly ContactCall<Collision3D> CollisionExit3D = new("OnCollisionExit3D", (c, hit) => c.OnCollisionExit3D(hit));
    }
}
