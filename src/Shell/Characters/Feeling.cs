namespace Pao.Shell.Characters;

/// <summary>What a character's face and bearing can show.</summary>
public enum Feeling
{
    Calm,
    Joy,
    Fondness,
    Surprise,
    Sadness,
    Disgust,
    Silliness,

    /// <summary>With the mouth wide open for what comes.</summary>
    Appetite,

    /// <summary>With full cheeks.</summary>
    Chewing,
    Sleep,
}

/// <summary>What every character can say. The sounds of their feelings come with <see cref="Character.Show"/>.</summary>
public enum Line
{
    Hello,
    Yes,
    No,
    OhNo,
    Thanks,
    GoodNight,
}
