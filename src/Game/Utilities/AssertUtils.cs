using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Skyline.Utilities;

/// <summary>Checks arguments and raises errors with fixed messages.</summary>
public static class AssertUtils
{
    private const string InvalidValue = "Invalid value of argument";

    public static void NotNull<T>([NotNull] T? argument, string argumentName)
    {
        if (argumentName is null)
        {
            throw new ArgumentNullException(nameof(argumentName));
        }

        if (argument is null)
        {
            throw new MissingArgumentException(argumentName, $"Argument '{argumentName}' can't be null.");
        }
    }

    /// <summary>Returns the argument, or throws if it is null.</summary>
    public static T Required<T>([NotNull] T? argument, [CallerArgumentExpression(nameof(argument))] string argumentName = "")
    {
        NotNull(argument, argumentName);
        return argument;
    }

    public static void NotEmpty([NotNull] string? argument, string argumentName)
    {
        NotNull(argument, argumentName);

        if (argument.Length == 0)
        {
            throw new InvalidArgumentException(argumentName, $"Argument '{argumentName}' can't be empty.");
        }
    }

    public static void IsValidArg([DoesNotReturnIf(false)] bool condition, string argumentName, string errorMessage = InvalidValue)
    {
        if (!condition)
        {
            throw new InvalidArgumentException(argumentName, errorMessage);
        }
    }

    public static void Greater<T>(T value1, string name1, T value2, string name2)
        where T : IComparable<T>
    {
        NotNull(value1, name1);
        NotNull(value2, name2);

        if (value2.CompareTo(value1) >= 0)
        {
            throw new InvalidOperationException($"The {name1} value must be bigger than the {name2} value");
        }
    }

    public static void GreaterOrEqual<T>(T value1, string name1, T value2, string name2)
        where T : IComparable<T>
    {
        if (Compare(value1, name1, value2, name2) < 0)
        {
            throw new InvalidOperationException($"The {name1} value must be greater than or equal to the {name2} value");
        }
    }

    public static void Less<T>(T value1, string name1, T value2, string name2)
        where T : IComparable<T>
    {
        if (Compare(value1, name1, value2, name2) >= 0)
        {
            throw new InvalidOperationException($"The {name1} value must be less than the {name2} value");
        }
    }

    public static void LessOrEqual<T>(T value1, string name1, T value2, string name2)
        where T : IComparable<T>
    {
        if (Compare(value1, name1, value2, name2) > 0)
        {
            throw new InvalidOperationException($"The {name1} value must be less than or equal to the {name2} value");
        }
    }

    public static void InRange<T>(T value, string name, T min, T max)
        where T : IComparable<T>
    {
        RangeNotNull(value, name, min, max);
        LessOrEqual(min, nameof(min), max, nameof(max));

        if (value.CompareTo(min) < 0 || value.CompareTo(max) > 0)
        {
            throw OutOfRange(name, "The argument value must be in range [{0}, {1}].", min, max);
        }
    }

    public static void InRangeExclusive<T>(T value, string name, T min, T max)
        where T : IComparable<T>
    {
        RangeNotNull(value, name, min, max);
        Less(min, nameof(min), max, nameof(max));

        if (value.CompareTo(min) <= 0 || value.CompareTo(max) >= 0)
        {
            throw OutOfRange(name, "The argument value must be in range ({0}, {1}).", min, max);
        }
    }

    private static int Compare<T>(T value1, string name1, T value2, string name2)
        where T : IComparable<T>
    {
        NotNull(value1, name1);
        NotNull(value2, name2);
        return value1.CompareTo(value2);
    }

    private static void RangeNotNull<T>(T value, string name, T min, T max)
    {
        NotNull(value, name);
        NotNull(min, nameof(min));
        NotNull(max, nameof(max));
    }

    private static OutOfRangeException OutOfRange<T>(string name, string format, T min, T max) =>
        new(name, string.Format(CultureInfo.InvariantCulture, format, min, max));

    // The platform's argument errors append the parameter's name to their message; these keep the message as given.
    private sealed class MissingArgumentException(string name, string message) : ArgumentNullException(name, message)
    {
        public override string Message { get; } = message;
    }

    private sealed class InvalidArgumentException(string name, string message) : ArgumentException(message, name)
    {
        public override string Message { get; } = message;
    }

    private sealed class OutOfRangeException(string name, string message) : ArgumentOutOfRangeException(name, message)
    {
        public override string Message { get; } = message;
    }
}
