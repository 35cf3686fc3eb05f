/*
 * Lists known tutorial events as shared constants and lets an event stand in wherever a UnitId is
 * expected.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a tutorial event that is recorded once it has happened.</summary>
public sealed class TutorialEventId(string? text) : TextId<TutorialEventId>(text)
{
    public static readonly TutorialEventId VisitedHeroesScreenBeforeTutorial = new("VisitedHeroesScreenBeforeTutorial");
    public static readonly TutorialEventId VisitedHeroesScreenAfterTutorial = new("VisitedHeroesScreenAfterTutorial");
    /// <summary>
    /// The text lacks the word Business that the field name has; comparison and JSON go by the
    /// text.
    /// </summary>
    public static readonly TutorialEventId StartBusinessProgressionTutorial = new("StartProgressionTutorial");
    public static readonly TutorialEventId ShowBusinessProgressionRewardsTutorial = new("ShowBusinessProgressionRewardsTutorial");
    public static readonly TutorialEventId StartChinatownProgressionTutorial = new("StartChinatownProgressionTutorial");

    public static explicit operator TutorialEventId(string? text) => new(text);

    /// <summary>
    /// The event first converts to string, so a null event yields a UnitId with null text, not a
    /// null reference.
    /// </summary>
    public static implicit operator UnitId(TutorialEventId? id) => new(id);
}
