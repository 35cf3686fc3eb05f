using Skyline.Engine.Core.Time;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Services.Reporting;

public static partial class AnalyticUtility
{
    /// <summary>Leaves out the heroes without an equipped gadget.</summary>
    public static Dictionary<string, IReadOnlyList<string>> GetEquippedGadgets(IEnumerable<Character> characters) => characters
        .Where(static hero => hero.GadgetSet.EquippedGadgets.Count > 0)
        .ToDictionary(
            static hero => $"{hero.Id}",
            static IReadOnlyList<string> (hero) => [.. hero.GadgetSet.EquippedGadgets.Select(static gadget => $"{gadget.Id}")]);

    public static Dictionary<string, string> GetSelectedSkins(IEnumerable<Character> characters) =>
        characters.ToDictionary(static hero => $"{hero.Id}", static hero => $"{hero.CurrentSkin?.Id}");

    /// <summary>Real time since the start.</summary>
    public static int Milliseconds(Clock clock) => (int)Math.Round(clock.RealTime * 1000d);
}
