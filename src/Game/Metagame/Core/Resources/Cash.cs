/*
 * Passes its amount to Currency; a clone is a separate object with the same amount.
 */
namespace Skyline.Metagame.Core.Resources;

/// <summary>Soft currency.</summary>
public sealed class Cash(int amount) : Currency<Cash>(amount)
{
    public Cash()
        : this(0)
    {
    }

    public override Cash Clone() => new(Amount);
}
