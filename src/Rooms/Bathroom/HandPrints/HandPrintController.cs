namespace Pao.Rooms.Bathroom;

/// <summary>Remembers whom the hands on the wall have turned into.</summary>
public sealed class HandPrintController : Component
{
    const string Key = "hp_";

    public HandPrintSwitcher[] handPrints = [];

    public void Save()
    {
        foreach ((int i, HandPrintSwitcher hand) in handPrints.Index()) Preferences.SetInt(Key + i, hand.GetHandNum());
    }

    protected override void Awake()
    {
        foreach ((int i, HandPrintSwitcher hand) in handPrints.Index())
            hand.startHandNum = Preferences.GetInt(Key + i, hand.startHandNum);
    }
}
