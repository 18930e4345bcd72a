namespace Mox.Kaprio.Easings;

/// <summary>The usual easings, each made when it is first asked for. Tweens without one take the linear.</summary>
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

    public EasingDefinition Linear => _linear ??= new(EEasingType.Linear);
    public EasingDefinition SineIn => _sineIn ??= new(EEasingType.SineIn);
    public EasingDefinition SineOut => _sineOut ??= new(EEasingType.SineOut);
    public EasingDefinition SineInOut => _sineInOut ??= new(EEasingType.SineInOut);
    public EasingDefinition QuadIn => _quadIn ??= new(EEasingType.QuadIn);
    public EasingDefinition QuadOut => _quadOut ??= new(EEasingType.QuadOut);
    public EasingDefinition QuadInOut => _quadInOut ??= new(EEasingType.QuadInOut);
    public EasingDefinition CubicIn => _cubicIn ??= new(EEasingType.CubicIn);
    public EasingDefinition CubicOut => _cubicOut ??= new(EEasingType.CubicOut);
    public EasingDefinition CubicInOut => _cubicInOut ??= new(EEasingType.CubicInOut);
    public EasingDefinition QuartIn => _quartIn ??= new(EEasingType.QuartIn);
    public EasingDefinition QuartOut => _quartOut ??= new(EEasingType.QuartOut);
    public EasingDefinition QuartInOut => _quartInOut ??= new(EEasingType.QuartInOut);
    public EasingDefinition QuintIn => _quintIn ??= new(EEasingType.QuintIn);
    public EasingDefinition QuintOut => _quintOut ??= new(EEasingType.QuintOut);
    public EasingDefinition QuintInOut => _quintInOut ??= new(EEasingType.QuintInOut);
    public EasingDefinition ExpoIn => _expoIn ??= new(EEasingType.ExpoIn);
    public EasingDefinition ExpoOut => _expoOut ??= new(EEasingType.ExpoOut);
    public EasingDefinition ExpoInOut => _expoInOut ??= new(EEasingType.ExpoInOut);
    public EasingDefinition CircIn => _circIn ??= new(EEasingType.CircIn);
    public EasingDefinition CircOut => _circOut ??= new(EEasingType.CircOut);
    public EasingDefinition CircInOut => _circInOut ??= new(EEasingType.CircInOut);
    public EasingDefinition BackIn => _backIn ??= new(EEasingType.BackIn);
    public EasingDefinition BackOut => _backOut ??= new(EEasingType.BackOut);
    public EasingDefinition BackInOut => _backInOut ??= new(EEasingType.BackInOut);
    public EasingDefinition ElasticIn => _elasticIn ??= new(EEasingType.ElasticIn);
    public EasingDefinition ElasticOut => _elasticOut ??= new(EEasingType.ElasticOut);
    public EasingDefinition ElasticInOut => _elasticInOut ??= new(EEasingType.ElasticInOut);
    public EasingDefinition BounceIn => _bounceIn ??= new(EEasingType.BounceIn);
    public EasingDefinition BounceOut => _bounceOut ??= new(EEasingType.BounceOut);
    public EasingDefinition BounceInOut => _bounceInOut ??= new(EEasingType.BounceInOut);
}
