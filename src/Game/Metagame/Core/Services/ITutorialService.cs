/*
 * Contract for the saved record of finished tutorial sequences, kept by name, and of tutorial
 * events, kept by id.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Services;

/// <summary>Remembers what the player has been taught.</summary>
public interface ITutorialService
{
    IReadOnlyList<string> GetCompletedSequences();

    void CompleteSequence(string sequenceName);

    bool HasEvent(TutorialEventId tutorialEventId);

    void AddEvent(TutorialEventId tutorialEventId);
}
