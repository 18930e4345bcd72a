namespace Mox.Kaprio.Easings;

/// <summary>The easings that tweens fall back on. It is empty until the app fills it.</summary>
public sealed class EasingLibrary : AssetoSingleton<EasingLibrary>
{
    public EasingDefinition?
        _linear,
        _sineIn, _sineOut, _sineInOut,
        _quadIn, _quadOut, _quadInOut,
        _cubicIn, _cubicOut, _cubicInOut,
        _quartIn, _quartOut, _quartInOut,
        _quintIn, _quintOut, _quintInOut,
        _expoIn, _expoOut, _expoInOut,
        _circIn, _circOut, _circInOut,
        _backIn, _backOut, _backInOut,
        _elasticIn, _elasticOut, _elasticInOut,
        _bounceIn, _bounceOut, _bounceInOut;

    public EasingDefinition? Linear => _linear;
    public EasingDefinition? SineIn => _sineIn;
    public EasingDefinition? SineOut => _sineOut;
    public EasingDefinition? SineInOut => _sineInOut;
    public EasingDefinition? QuadIn => _quadIn;
    public EasingDefinition? QuadOut => _quadOut;
    public EasingDefinition? QuadInOut => _quadInOut;
    public EasingDefinition? CubicIn => _cubicIn;
    public EasingDefinition? CubicOut => _cubicOut;
    public EasingDefinition? CubicInOut => _cubicInOut;
    public EasingDefinition? QuartIn => _quartIn;
    public EasingDefinition? QuartOut => _quartOut;
    public EasingDefinition? QuartInOut => _quartInOut;
    public EasingDefinition? QuintIn => _quintIn;
    public EasingDefinition? QuintOut => _quintOut;
    public EasingDefinition? QuintInOut => _quintInOut;
    public EasingDefinition? ExpoIn => _expoIn;
    public EasingDefinition? ExpoOut => _expoOut;
    public EasingDefinition? ExpoInOut => _expoInOut;
    public EasingDefinition? CircIn => _circIn;
    public EasingDefinition? CircOut => _circOut;
    public EasingDefinition? CircInOut => _circInOut;
    public EasingDefinition? BackIn => _backIn;
    public EasingDefinition? BackOut => _backOut;
    public EasingDefinition? BackInOut => _backInOut;
    public EasingDefinition? ElasticIn => _elasticIn;
    public EasingDefinition? ElasticOut => _elasticOut;
    public EasingDefinition? ElasticInOut => _elasticInOut;
    public EasingDefinition? BounceIn => _bounceIn;
    public EasingDefinition? BounceOut => _bounceOut;
    public EasingDefinition? BounceInOut => _bounceInOut;
}
