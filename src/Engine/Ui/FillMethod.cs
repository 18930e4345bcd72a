namespace Pao.Engine;

/// <summary>How a picture appears bit by bit.</summary>
public enum FillMethod
{
    /// <summary>It is always whole.</summary>
    None,
    Horizontal,
    Vertical,

    /// <summary>Like a hand that turns around a corner.</summary>
    Radial90,

    /// <summary>Like a hand that turns around the middle of an edge.</summary>
    Radial180,

    /// <summary>Like a hand that turns around the middle.</summary>
    Radial360,
}

/// <summary>
/// The edge or corner where filling begins; for <see cref="FillMethod.Radial90"/> and 180 also the point that the hand turns around.
/// </summary>
public enum FillOrigin { Bottom, Right, Top, Left, BottomLeft, BottomRight, TopRight, TopLeft }
