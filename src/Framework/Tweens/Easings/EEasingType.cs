namespace Mox.Kaprio.Easings;

public enum EEasingType
{
    /// <summary>Stays at the start.</summary>
    None,

    Linear,
    SineIn, SineInOut, SineOut,
    QuadIn, QuadInOut, QuadOut,
    CubicIn, CubicInOut, CubicOut,
    QuartIn, QuartInOut, QuartOut,
    QuintIn, QuintInOut, QuintOut,
    ExpoIn, ExpoInOut, ExpoOut,
    CircIn, CircInOut, CircOut,
    BackIn, BackInOut, BackOut,
    ElasticIn, ElasticInOut, ElasticOut,
    BounceIn, BounceInOut, BounceOut,

    /// <summary>A curve drawn by keys.</summary>
    CustomDefinition,
}
