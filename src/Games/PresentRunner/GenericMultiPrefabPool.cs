using System.Globalization;

namespace Pao.Games.PresentRunner;

/// <summary>The pieces of track of all kinds, made when they are first needed and used again.</summary>
public sealed class GenericMultiPrefabPool : Component
{
    /// <summary>One for each kind; the first stands in for kinds that are missing.</summary>
    public List<Platform> objectPrefabList = [];

    public int objectAmount;
    public bool shouldGrow;

    /// <summary>What the pieces are made to look like.</summary>
    public Sprite[] tiles = [];

    List<Platform> pool = [];
    List<bool> isActive = [];

    public int PrefabAmount => objectPrefabList.Count;

    public Platform? GetPooledObject(int kind)
    {
        for (int i = 0; i < pool.Count; i++)
        {
            if (isActive[i] || pool[i].Index != kind) continue;
            isActive[i] = true;
            return pool[i];
        }
        return shouldGrow ? AddItemToPool(kind, true) : null;
    }

    public Platform AddItemToPool(int kind, bool activate)
    {
        Platform template = objectPrefabList.Find(candidate => candidate.Index == kind) ?? objectPrefabList[0];
        Platform item = template.GameObject.Copy(GameObject).Get<Platform>()!;
        ChangeTilesetSprites(item.GameObject);
        item.GameObject.IsActive = activate;
        pool.Add(item);
        isActive.Add(activate);
        return item;
    }

    public void ReturnObjectToPool(Platform item)
    {
        if (pool.IndexOf(item) is >= 0 and int place) isActive[place] = false;
        Deactivate(item);
    }

    public void Deactivate(Platform item) => item.GameObject.IsActive = false;

    /// <summary>Each picture called "…Tileset…3…" gives way to the third of <see cref="tiles"/>, counted from 0.</summary>
    public void ChangeTilesetSprites(GameObject piece)
    {
        foreach (GameObject child in piece.Children)
        {
            Change(child);
            foreach (GameObject grandchild in child.Children) Change(grandchild);
        }
    }

    protected override void Awake() => (pool, isActive) = (new(objectAmount), new(objectAmount));

    void Change(GameObject part)
    {
        if (part.Get<SpriteRenderer>() is not { Sprite: { } sprite } renderer || !sprite.Name.Contains("Tileset")) return;
        string number = string.Concat(sprite.Name.SkipWhile(c => !char.IsAsciiDigit(c)).TakeWhile(char.IsAsciiDigit));
        renderer.Sprite = tiles[int.Parse(number, CultureInfo.InvariantCulture)];
    }
}
