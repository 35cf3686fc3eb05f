using System.Runtime.ExceptionServices;

namespace Skyline.Engine.Core.Diagnostics;

/// <summary>Lets a loop of calls continue after an exception: the first is rethrown at the end, later ones are logged.</summary>
public struct FirstError
{
    private ExceptionDispatchInfo? _first;

    public void Capture(Exception error, string where)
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
