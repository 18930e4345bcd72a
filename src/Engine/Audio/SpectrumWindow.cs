namespace Pao.Engine;

/// <summary>
/// How a stretch of sound is faded in and out before its spectrum is taken: the later ones blur a tone more and smear it less far.
/// </summary>
public enum SpectrumWindow { Rectangular, Hamming, Hann, Blackman, BlackmanHarris }
