using System.Runtime.InteropServices;

namespace Pao.Games.ISpy;

/// <summary>Hides five things in the places below it each time its room opens, and lets them be searched one after the other.</summary>
public sealed class ISpyHiddenItems : Component
{
    public const int Searches = 5;

    const float TimeToLookAround = 6, TimeForIntro = 10.5f;

    public required ISpyController iSpyControllerScript;
    public required ISpyUIController iSpyUIControllerScript;
    public required ISpyRandomItems randomItems;

    /// <summary>The same each time, but for one more from the pool.</summary>
    public required List<ISpyItem> items;

    public int itemsFound;

    readonly List<ISpyItem> itemInstances = [];
    GameObject[] hidingPlaces = [];
    ISpyItem? randomHidingItem;

    /// <summary>The one to be found now.</summary>
    public ISpyItem? Searched => itemInstances.Find(item => item != null && item.col.Enabled);

    /// <summary>All is found, and the lid is about to shut.</summary>
    public bool IsOver => itemInstances.Count == 0;

    /// <summary>Whoever taps the lens has looked around enough.</summary>
    public void SearchNow()
    {
        if (!IsCallPending(nameof(NewSearch))) return;
        CancelCalls(nameof(NewSearch));
        iSpyControllerScript.SkipIntro();
        NewSearch();
    }

    public void NewSearch()
    {
        if (itemsFound == Searches)
        {
            itemInstances.Clear();
            itemsFound = 0;
            iSpyControllerScript.FinishRoom();
            return;
        }
        itemInstances[itemsFound].ActivateItem();
        iSpyUIControllerScript.CallLater(nameof(ISpyUIController.Hint), iSpyControllerScript.introPlayed ? 0.6f : 1.6f);
    }

    protected override void OnEnable()
    {
        itemsFound = 0;
        if (hidingPlaces.Length == 0)
        {
            hidingPlaces = [.. GameObject.Children];
            Chance.Shuffle<GameObject>(hidingPlaces);
        }
        itemInstances.Clear();
        HideItems();
    }

    protected override void OnDisable()
    {
        CancelCalls();
        items.Remove(randomHidingItem!);
    }

    void HideItems()
    {
        randomHidingItem = randomItems.GiveRandomHidingItem();
        items.Add(randomHidingItem);
        Chance.Shuffle(CollectionsMarshal.AsSpan(items));
        for (int i = 0; i < Searches; i++)
        {
            ISpyItem item = items[i].GameObject.Copy(hidingPlaces[i]).Need<ISpyItem>();
            iSpyUIControllerScript.AddUIItem(item);
            itemInstances.Add(item);
        }
        CallLater(nameof(NewSearch), iSpyControllerScript.introPlayed ? TimeToLookAround : TimeForIntro);
    }
}

/// <summary>The things of a room that are lost only now and then.</summary>
public sealed class ISpyRandomItems : Component
{
    public required List<ISpyItem> randItems;

    public ISpyItem GiveRandomHidingItem() => Chance.Pick(randItems);
}
