namespace Skyline.Content.City.Planning;

/// <summary>A piece of a block with one use; all lots of a block fill it without gaps.</summary>
public sealed record Lot(Block Block, LotUse Use, Area Area);
