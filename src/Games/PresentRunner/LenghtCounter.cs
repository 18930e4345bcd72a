namespace Pao.Games.PresentRunner;

/// <summary>How far the run has come.</summary>
public sealed class LenghtCounter : Component
{
    public float TravelLength { get; private set; }

    public void SetLenght(float length) => TravelLength = length;

    public void SetLength(float length, float maxLength, Slider slider)
    {
        slider.Max = maxLength;
        slider.Value = length;
    }
}
