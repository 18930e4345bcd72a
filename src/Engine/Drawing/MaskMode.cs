namespace Pao.Engine;

/// <summary>What the <see cref="SpriteMask"/>s of a picture do to something that is drawn.</summary>
public enum MaskMode
{
    Ignored,
    VisibleInside,
    VisibleOutside,

    /// <summary>It is itself a mask: it marks its shape and shows nothing.</summary>
    Marks,
}
