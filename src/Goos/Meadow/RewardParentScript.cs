namespace Pao.Goos.Meadow;

/// <summary>Keys for treasure chests: each opens one, and when all are spent, one may go on or ask for more.</summary>
public sealed class RewardParentScript : Component
{
    const int Bunch = 3;

    public required Label keyCountText;
    public required GameObject forwardButton, addKeysButton;

    int keyCount, allKeysCount, chestCount;

    /// <summary>Each chest reports itself.</summary>
    public void RegisterChest() => chestCount++;

    public void SetStartingKeyCount() => keyCount = allKeysCount = Bunch;

    /// <returns>Whether there was one.</returns>
    public bool SpendKey()
    {
        if (keyCount == 0) return false;
        keyCount--;
        RefreshState();
        return true;
    }

    public void AddKeys()
    {
        keyCount += Bunch;
        allKeysCount += Bunch;
        addKeysButton.IsActive = false;
        RefreshState();
    }

    protected override void Start()
    {
        SetStartingKeyCount();
        RefreshState();
    }

    void RefreshState()
    {
        keyCountText.Text = $"{keyCount} x";
        if (keyCount > 0) return;
        forwardButton.IsActive = true;
        addKeysButton.IsActive = allKeysCount < chestCount;
    }
}

/// <summary>Opens for a key, and something looks out. Without one it only rattles.</summary>
public sealed class Chest : Component
{
    const float Opened = 105, LidTime = 0.5f, Rise = 0.5f;

    public required RewardParentScript keys;
    public required GameObject lid, find;
    public required Clip creak, rattle, surprise;

    bool isOpen;

    public void Open()
    {
        if (isOpen)
        {
            Sound.Play(surprise);
            find.PunchRotation(18, 0.8f);
            return;
        }
        isOpen = keys.SpendKey();
        Sound.Play(isOpen ? creak : rattle);
        if (!isOpen)
        {
            GameObject.ShakeRotation(4, 0.5f);
            return;
        }
        lid.RotateTo(Opened, LidTime, Ease.OutBack);
        find.IsActive = true;
        find.MoveBy(new Vector3(0, Rise, 0), 0.9f, Ease.OutBack);
        CallLater(nameof(Cheer), LidTime);
    }

    protected override void Start()
    {
        find.IsActive = false;
        keys.RegisterChest();
    }

    void Cheer() => Sound.Play(surprise);
}
