namespace Skyline.Content.City.Planning;

/// <summary>The land between streets: a pavement all around, and what it encloses.</summary>
public sealed record Block(int Number, string Name, District District, BlockUse Use, Area Area, Area Inner)
{
    private readonly List<Lot> _lots = [];

    public IReadOnlyList<Lot> Lots => _lots;

    internal void Add(Lot lot) => _lots.Add(lot);

    public override string ToString() => $"{Name} ({Number})";
}
