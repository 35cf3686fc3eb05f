using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Features.Economy;

/// <summary>Makes the comparers by which lists are ordered by price, measured in cash.</summary>
public static class PriceComparerFactory
{
    /// <remarks>The random comparer is inconsistent: use it only with a sort that terminates regardless.</remarks>
    public static IComparer<IPrice?> Create(SortOrder sortOrder) => Comparer<IPrice?>.Create(sortOrder switch
    {
        SortOrder.Ascending => Compare,
        SortOrder.Descending => static (first, second) => Compare(second, first),
        SortOrder.Random => static (_, _) => RandomServiceProvider.GetDefault().Range(-1, 2),
        _ => throw new NotImplementedException($"The sort order of type {sortOrder} is not supported yet."),
    });

    /// <summary>The cash part of a price, or 0.</summary>
    public static int CashOf(IPrice price) => (price as ResourcePrice)?.FindResource<Cash>()?.Amount ?? 0;

    private static int Compare(IPrice? first, IPrice? second) => (first, second) switch
    {
        (null, null) => 0,
        (null, _) => -1,
        (_, null) => 1,
        _ => CashOf(first).CompareTo(CashOf(second)),
    };
}
