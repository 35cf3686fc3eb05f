namespace Skyline.Units;

/// <summary>The unit that all templates carry.</summary>
public sealed class Unit : AbstractUnit;
