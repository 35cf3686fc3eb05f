using System.Runtime.ExceptionServices;

namespace Skyline.Engine.Diagnostics;

/// <summary>
/// Lets a round of calls go on after one of them failed: the first error is thrown unchanged at the end, further ones are logged.
/// </summary>
public struct FirstError
{
    private ExceptionDispatchInfo? _first;

    public void Take(Exception error, string where)
    {
        if (_first is null)
        {
            _first = ExceptionDispatchInfo.Capture(error);
        }
        else
        {
            Log.Error(where, error);
        }
    }

    public readonly void Throw() => _first?.Throw();
}
