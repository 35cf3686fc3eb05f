using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Features.Economy;

/// <summary>Tells what one inventory can pay.</summary>
public interface IPriceValidator
{
    bool CanPayPrice(IPrice price);
}
