using Newtonsoft.Json.Linq;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Storage;

/// <summary>Finds damage that the serializer lets through, and that would reset the player's progress without a word.</summary>
internal static class GameStateCheck
{
    private static readonly string[] NeverNull = [nameof(GameState.Inventory), nameof(GameState.CampaignProgress)];

    /// <exception cref="InvalidDataException">Names the faulty member.</exception>
    public static void ThrowIfFaulty(string text, GameState gameState)
    {
        // The serializer skips a null and leaves the member's default, so only the text shows it.
        var document = JObject.Parse(text);
        if (Array.Find(NeverNull, name => document[name] is not JObject) is { } lost)
        {
            throw new InvalidDataException($"The saved game's {lost} is missing.");
        }

        if (gameState.CampaignProgress.CurrentLevel < 1)
        {
            throw new InvalidDataException($"The saved game's campaign level is {gameState.CampaignProgress.CurrentLevel}.");
        }
    }
}
