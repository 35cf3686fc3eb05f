/*
 * Grants cash through the cheat service, either the typed value or a fixed 100000, and resets the
 * inventory decorator after each grant.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;

namespace Skyline.Debugging.Options.Metagame;

/// <summary>Gives cash.</summary>
[DebugCategory("Cash", 3)]
public sealed class CashCheatOptions(ICheatService cheats, IInventoryDecorator inventory) : ICheatOptions
{
    [DebugOption("Value")]
    public int CashValue { get; set; }

    [DebugOption("Add", 1)]
    public void AddCash() => Add(CashValue);

    [DebugOption("Add +100000", 2)]
    public void AddBigCash() => Add(100000);

    /// <summary>
    /// The amount isn't limited here: zero and negative values are passed on as they are.
    /// </summary>
    private void Add(int amount)
    {
        cheats.ApplyContent(new ResourceContent(new Cash(amount)));
        inventory.Reset();
    }
}
