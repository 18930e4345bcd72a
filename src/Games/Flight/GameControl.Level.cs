/*
 * Puts the night back to its beginning: panels, sleepers, lights, land, clouds, bird, letter and
 * mouse. RememberStart has to read the starting places before GenerateLevel first runs, because
 * GenerateLevel writes to the same objects. DrawAnother picks a template, and Furnish swaps the
 * anchor's old copy for a new one.
 */
namespace Pao.Games.Flight;

public sealed partial class GameControl
{
    /// <summary>Where somebody sleeps, and where a light hangs.</summary>
    public List<GameObject> estePositions = [], collectiblePositions = [];

    /// <summary>Who may sleep there, and what may hang there. All of them are off.</summary>
    public required List<GameObject> esteList, collectibleList;

    public List<GameObject> generatedObstacles = [];

    /// <summary>What was drawn last: nothing comes twice in a row.</summary>
    public int lastID;

    Vector3 bgStartPos, bg2StartPos, birdStartPos, kirjekuoriStartPos;

    public void GenerateLevel()
    {
        // A slide still running would move the panels away again after they have been placed.
        finalScoreBoard.StopTweens();
        scoreBoard.StopTweens();
        finalScoreBoard.AnchoredPosition = finalPlace with { Y = finalScoreBoard.Size.Y };
        scoreBoard.AnchoredPosition = scorePlace;
        finalScoreText.Text = finalScoreShadowText.Text = "0";
        UpdateScoreText(scoreCounter = 0);

        generatedObstacles.Clear();
        foreach (GameObject anchor in estePositions)
        {
            GameObject template = DrawAnother(esteList);
            // A sleeper takes only X from its anchor; height and depth belong to its kind. A light
            // keeps the anchor's height as well.
            generatedObstacles.Add(Furnish(anchor, template, anchor.Position with { Y = template.Position.Y, Z = template.Position.Z }));
        }
        foreach (GameObject anchor in collectiblePositions)
        {
            GameObject template = DrawAnother(collectibleList);
            Furnish(anchor, template, anchor.Position with { Z = template.Position.Z });
        }

        gameOver = false;
        clickableBackground.LocalPosition = bgStartPos;
        pilviContainer.LocalPosition = bg2StartPos;
        Bird.instance.Hover(birdStartPos);
        // The letter may have been carried off and switched off by UnfoldLetter. It changes parent
        // first, as its remembered place is counted from this holder.
        kirjekuori.SetParent(kirjekuoriStartPH);
        (kirjekuori.LocalPosition, kirjekuori.LocalAngle, kirjekuori.IsActive) = (kirjekuoriStartPos, 0, true);
        hiiri.WaitAwake();
    }

    void RememberStart()
    {
        (bgStartPos, bg2StartPos) = (clickableBackground.LocalPosition, pilviContainer.LocalPosition);
        (birdStartPos, kirjekuoriStartPos) = (bird.LocalPosition, kirjekuori.LocalPosition);
    }

    GameObject DrawAnother(List<GameObject> templates)
    {
        int id;
        // With three templates and lastID 2 it draws until 0 or 1 comes up. A single template is
        // taken at once, as it could never differ. The list must not be empty.
        do id = Chance.Next(templates.Count);
        while (id == lastID && templates.Count > 1);
        lastID = id;
        return templates[id];
    }

    static GameObject Furnish(GameObject anchor, GameObject template, Vector3 place)
    {
        if (anchor.Children is [var old, ..]) old.DestroyNow();
        GameObject thing = template.Copy(anchor, place);
        // The templates are off, and so is their copy until now.
        thing.IsActive = true;
        return thing;
    }
}
