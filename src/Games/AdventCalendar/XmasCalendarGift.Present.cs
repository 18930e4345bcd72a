using Mox.Kaprio.App;

namespace Pao.Games.AdventCalendar;

/// <summary>How a door gives its present.</summary>
public sealed partial class XmasCalendarGift
{
    /// <summary>How large a thing is shown in the middle of the screen.</summary>
    const float ShownSize = 3.6f;

    public void UnlockItems()
    {
        foreach (GameObject item in giftItems) UnlockItem(item);
    }

    /// <summary>The newest present is the one that its shelf shows.</summary>
    public void UnlockItem(GameObject item)
    {
        ControllerClothesDragging contr = ControllerClothesDragging.instance!;
        if (FindShelf(contr, item) is not { } shelf) return;
        if (!shelf.Contains(item)) shelf.Add(item);
        contr.SetActiveInList(shelf, false);
        item.IsActive = true;
    }

    static void ChangeToMinigameScene(SceneReference game)
    {
        if (AppFlowManager.Instance is { IsLoading: false }) PAOAppFlowUtils.OpenActivity(game);
    }

    static List<GameObject>? FindShelf(ControllerClothesDragging contr, GameObject item)
    {
        string parent = item.Parent!.Name;
        if (parent.Contains("Hats")) return contr.itemHats;
        for (GameObject? above = item.Parent; above is not null; above = above.Parent)
            if (above.Name.Contains("Clothes"))
                return contr.itemClothes;
        if (parent.Contains("Shoes")) return contr.itemShoes;
        return parent.Contains("Accessories") ? contr.itemAccessories : null;
    }

    IEnumerator<Wait> Give()
    {
        SaveGiftState(number, (int)GiftState.played);
        Preferences.SetInt(LatestKey, number);
        if (giftScene is not null)
        {
            ChangeToMinigameScene(giftScene);
            audioSource.Play(controller.openSceneSound);
            yield break;
        }

        audioSource.Play(controller.giveGiftSound);
        GameObject eye = Camera.Main!.GameObject;
        GameObject present = giftEffectPrefab.Copy(eye, Position), carrier = present.Children[0];
        present.IsActive = true;
        carrier.SetParent(eye);
        Vector3 middle = eye.Position with { Z = 9 };
        foreach (GameObject part in (GameObject[])[present, carrier]) part.MoveTo(middle, 3);
        present.RotateBy(-540, 50);

        float waitAfter = 5.25f;
        foreach (GameObject item in giftItems)
        {
            Sprite thing = item.Need<SpriteRenderer>().Sprite!;
            carrier.Need<SpriteRenderer>().Sprite = thing;
            carrier.LocalScale = new Vector3(thing.ScaleToFit(ShownSize));
            carrier.ScaleFrom(0, 6);
            yield return Wait.Seconds(2);
            if (waitAfter >= 2) waitAfter -= 1.5f;
        }
        audioSource.Play(controller.newClothesSound, number == XmasCalendarController.Doors ? 1 : 0);
        yield return Wait.Seconds(waitAfter);

        present.ScaleTo(0, 2);
        carrier.MoveTo(controller.dressingTrans.Position, 8);
        carrier.RotateBy(1080, 2);
        carrier.ScaleTo(0.4f, 1.5f);
        present.Destroy(3);
        carrier.Destroy(1);
        UnlockItems();
        if (number == XmasCalendarController.Doors) controller.Celebrate();
    }
}
